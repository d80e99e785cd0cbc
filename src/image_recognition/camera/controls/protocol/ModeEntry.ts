import type { PhotoMode } from '@/image_recognition/state/enums/modules';

export interface ModeEntry {
  id: PhotoMode;
  /** The protocol's translated name. */
  text: string;
}
