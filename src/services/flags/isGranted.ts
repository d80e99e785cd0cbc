import type { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import type { Flag } from '@/services/flags/Flag';
import { FeatureToggle } from '@/services/host/hostModules';

/** Some rights need both: the feature switched on, and a profile that has it. */
export async function isGranted(flag: Flag<boolean>, profile: AccessProfileConfig) {
  const isEnabled = await flag.parse();
  // Asked also while the flag is off, so that a host that can't answer never reads as a "no".
  return (await FeatureToggle.getAccesProfileConfigValue(profile)) && isEnabled;
}
