import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { PERFECT_STORE_MANAGEMENT_ENABLED } from '@/services/flags/flags';
import { FeatureToggle } from '@/services/host/hostModules';

/** Whether the user may see the scores of every employee (the manager variant). */
export async function checkQorla(): Promise<boolean> {
  const isEnabled = await PERFECT_STORE_MANAGEMENT_ENABLED.parse();
  const isGranted = await FeatureToggle.getAccesProfileConfigValue(
    AccessProfileConfig.FEATURE_PERFECT_STORE_MANAGEMENT,
  );
  return isEnabled && isGranted;
}
