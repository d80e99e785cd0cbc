import type { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import type { Flag } from '@/services/flags/Flag';
import { FeatureToggle } from '@/services/host/hostModules';

/** For rights that need both: a flag that is on, and an access profile with the feature. */
export async function isGranted(flag: Flag<boolean>, profile: AccessProfileConfig) {
  const isEnabled = await flag.parse();
  // The host is asked even if the flag is off: its failure must not be mistaken for a "no".
  return (await FeatureToggle.getAccesProfileConfigValue(profile)) && isEnabled;
}
