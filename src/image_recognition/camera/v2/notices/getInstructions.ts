import { Resources } from '@/i18n/Resources';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

interface Instructions {
  /** The storage key under which the showings are counted. */
  counterKey: string;
  /** The text's translation key. */
  message: string;
}

const INSTRUCTIONS: Partial<Record<PhotoMode, Instructions>> = {
  [PhotoMode.SUFFICIENT]: {
    counterKey: 'camera.screen.tooltip.sufficient.count',
    message: Resources.RI_TAKE_ONE_PHOTO_FROM_LEFT_TO_RIGHT,
  },
  [PhotoMode.INSUFFICIENT]: {
    counterKey: 'camera.screen.tooltip.insufficient.count',
    message: Resources.RI_TAKE_UNTIL_3_PHOTOS_TOP_TO_BOTTOM,
  },
};

/** The protocol's instructions; chest freezers have none. */
export const getInstructions = (protocol: PhotoMode): Instructions | undefined =>
  INSTRUCTIONS[protocol];
