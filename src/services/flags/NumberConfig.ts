import type { Flag, FlagInfo } from '@/services/flags/Flag';
import { getToggleNumber } from '@/services/flags/getToggleNumber';

export class NumberConfig implements Flag<number> {
  constructor(readonly info: FlagInfo<number>) {}

  async parse(): Promise<number> {
    return (await getToggleNumber(this.info.key)) ?? this.info.defaultValue;
  }
}
