import type { Flag, FlagInfo } from '@/services/flags/Flag';
import { getToggleNumber } from '@/services/flags/getToggleNumber';

/** True when the host's version, 0 counting as none, is at least the current one. */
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
