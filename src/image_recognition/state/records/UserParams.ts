import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';

/** The host's configuration, overlaid with what is stored for the promoter. */
export interface UserParams extends IRConfigs {
  tenant?: string;
  userName?: string;
  isViewResultsEnabled?: boolean;
  isEditResultsEnabled?: boolean;
}
