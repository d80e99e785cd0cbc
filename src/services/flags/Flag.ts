export interface FlagInfo<Default> {
  /** The toggle's key in the host. */
  key: string;
  defaultValue: Default;
}

/** A remote setting. Nothing is cached: each `parse` asks the host again. */
export interface Flag<Value, Default = Value> {
  readonly info: FlagInfo<Default>;
  parse(): Promise<Value>;
}
