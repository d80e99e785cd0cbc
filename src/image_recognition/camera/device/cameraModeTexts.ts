import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { Resources } from '@/i18n/Resources';
import { i18n } from '@/i18n/i18n';

interface CameraModeText {
  id: PhotoMode;
  focus: boolean;
  text: string;
}

const createTexts = (sufficient: string, insufficient: string): CameraModeText[] => [
  { id: PhotoMode.SUFFICIENT, focus: false, text: i18n.t(sufficient) },
  { id: PhotoMode.INSUFFICIENT, focus: false, text: i18n.t(insufficient) },
  {
    id: PhotoMode.HORIZONTAL,
    focus: false,
    text: i18n.t(Resources.RI_CAMERA_MODE_LIST_CHEST_FREEZER),
  },
];

/** The protocols' names in the first-generation camera. */
export const cameraModeTexts = createTexts(
  Resources.RI_CAMERA_MODE_LIST_SUFFICIENT_RANGE,
  Resources.RI_CAMERA_MODE_LIST_INSUFFICIENT_RANGE,
);

export const cameraModeTextsV2 = createTexts(
  Resources.RI_CAMERA_PROTOCOL_SINGLE,
  Resources.RI_CAMERA_PROTOCOL_STITCH,
);
