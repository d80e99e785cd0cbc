import type { PhotoMode } from '@/image_recognition/state/enums/modules';

/** The capture protocols as the analytics know them, in any language of the app. */
export const RI_ORIENTATION_LABEL: Record<PhotoMode, string> = {
  SUFFICIENT: 'Tenho distância',
  INSUFFICIENT: 'Não tenho distância',
  HORIZONTAL: 'Horizontal',
};
