import { FeatureToggle, AccessInfo } from '@/services/host/hostModules';
import { getToggleNumber } from '@/services/flags/getToggleNumber';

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

export class BooleanConfig implements Flag<boolean> {
  constructor(readonly info: FlagInfo<boolean>) {}

  async parse(): Promise<boolean> {
    const text = await FeatureToggle.getValue(this.info.key);
    return text ? text === 'true' : this.info.defaultValue;
  }
}

export class NumberConfig implements Flag<number> {
  constructor(readonly info: FlagInfo<number>) {}

  async parse(): Promise<number> {
    return (await getToggleNumber(this.info.key)) ?? this.info.defaultValue;
  }
}

export class StringConfig implements Flag<string> {
  constructor(readonly info: FlagInfo<string>) {}

  async parse(): Promise<string> {
    return (await FeatureToggle.getValue(this.info.key)) ?? this.info.defaultValue;
  }
}

/** True for the employees whose ids the host lists ("12,13", no blanks), or for all with "true". */
export class UserListConfig implements Flag<boolean, string> {
  constructor(readonly info: FlagInfo<string>) {}

  async parse(): Promise<boolean> {
    const text = (await FeatureToggle.getValue(this.info.key)) ?? this.info.defaultValue;
    if (text === 'true') return true;
    const { employeeId } = await AccessInfo.currentAccess();
    return text.split(',').includes(String(employeeId));
  }
}

/** True when the host's version is at least the current one. The host's 0 means "no value". */
export class VersionConfig implements Flag<boolean, number> {
  constructor(
    readonly info: FlagInfo<number>,
    readonly currentVersion: number,
  ) {}

  async parse(): Promise<boolean> {
    const version = (await getToggleNumber(this.info.key)) || this.info.defaultValue;
    return version >= this.currentVersion;
  }
}
