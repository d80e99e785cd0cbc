export interface NetworkState {
  /** The phone has a network, which says nothing about what lies behind it. */
  connected: boolean;
  /** null: not found out yet. */
  internetReachable: boolean | null;
}

export interface NetworkSource {
  getState(): Promise<NetworkState>;
  /** Tells the current state too, as soon as it is known; ends when the returned function is called. */
  observe(listener: (state: NetworkState) => void): () => void;
}
