import type { PhotoMode } from '@/image_recognition/state/enums/modules';

/** The names of the capture protocols in the analytics; they don't follow the app's language. */
export const RI_ORIENTATION_LABEL: Record<PhotoMode, string> = {
  SUFFICIENT: 'Tenho distância',
  INSUFFICIENT: 'Não tenho distância',
  HORIZONTAL: 'Horizontal',
};
