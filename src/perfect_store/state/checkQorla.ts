import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { PERFECT_STORE_MANAGEMENT_ENABLED } from '@/services/flags/flags';
import { isGranted } from '@/services/flags/isGranted';

/** Whether the user may see the scores of every employee (the manager variant). */
export const checkQorla = (): Promise<boolean> =>
  isGranted(PERFECT_STORE_MANAGEMENT_ENABLED, AccessProfileConfig.FEATURE_PERFECT_STORE_MANAGEMENT);
