import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';

/** The analytics' names of the protocols, which don't depend on the app's language. */
export const RI_PROTOCOL_LABEL: Record<PhotoMode, string> = {
  SUFFICIENT: 'Foto Única',
  INSUFFICIENT: 'Costura',
  HORIZONTAL: 'Freezer',
};

const LENS_LABELS: Record<ZoomFactor, string> = { 0.5: 'Ultra Wide', 1: 'Wide' };

export const getLensType = (zoomFactor: ZoomFactor): string => LENS_LABELS[zoomFactor];
