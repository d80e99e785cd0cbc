import type { PhotoMode } from '@/image_recognition/state/enums/modules';

export interface ModeEntry {
  id: PhotoMode;
  /** Its translated name. */
  text: string;
}
