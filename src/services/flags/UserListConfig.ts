import type { Flag, FlagInfo } from '@/services/flags/Flag';
import { AccessInfo, FeatureToggle } from '@/services/host/hostModules';

/** True for the employees whose ids the host lists between bare commas, or for all with "true". */
export class UserListConfig implements Flag<boolean, string> {
  constructor(readonly info: FlagInfo<string>) {}

  async parse(): Promise<boolean> {
    const text = (await FeatureToggle.getValue(this.info.key)) ?? this.info.defaultValue;
    if (text === 'true') return true;
    const { employeeId } = await AccessInfo.currentAccess();
    return text.split(',').includes(String(employeeId));
  }
}
