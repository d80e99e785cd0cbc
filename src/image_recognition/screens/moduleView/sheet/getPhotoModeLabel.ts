import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';

const LABELS: Record<PhotoMode, string> = {
  SUFFICIENT: Resources.RI_CAMERA_PROTOCOL_SINGLE,
  INSUFFICIENT: Resources.RI_CAMERA_PROTOCOL_STITCH,
  HORIZONTAL: Resources.RI_CAMERA_MODE_LIST_CHEST_FREEZER,
};

export const getPhotoModeLabel = (mode: PhotoMode): string => i18n.t(LABELS[mode]);
