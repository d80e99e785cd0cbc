import type { Flag, FlagInfo } from '@/services/flags/Flag';
import { FeatureToggle } from '@/services/host/hostModules';

export class BooleanConfig implements Flag<boolean> {
  constructor(readonly info: FlagInfo<boolean>) {}

  async parse(): Promise<boolean> {
    const text = await FeatureToggle.getValue(this.info.key);
    return text ? text === 'true' : this.info.defaultValue;
  }
}
