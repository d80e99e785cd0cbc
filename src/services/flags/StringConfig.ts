import type { Flag, FlagInfo } from '@/services/flags/Flag';
import { FeatureToggle } from '@/services/host/hostModules';

export class StringConfig implements Flag<string> {
  constructor(readonly info: FlagInfo<string>) {}

  async parse(): Promise<string> {
    return (await FeatureToggle.getValue(this.info.key)) ?? this.info.defaultValue;
  }
}
