import { Resources } from '@/i18n/Resources';
import type { BottomSheetType } from '@/image_recognition/validation/sheet/BottomSheetType';

type Texts = Partial<Record<BottomSheetType, string>>;

/** The texts here are translation keys. */
const titles: Texts = {
  RETRY_PHOTO: Resources.RI_REJECTED_PHOTOS,
  REPROVED_PHOTO: Resources.RI_BOTTOM_SHEET_ALERT_REJECTED_TITLE,
  PENDING_VALIDATION: Resources.RI_BOTTOM_SHEET_ALERT_PENDING_TITLE,
};

const texts: Texts = {
  RETRY_PHOTO: Resources.RI_ERROR_WHEN_LOADING_SOME_PHOTOS_CANT_BE_SENT,
  REPROVED_PHOTO: Resources.RI_BOTTOM_SHEET_ALERT_REJECTED_SUBTITLE,
  PENDING_VALIDATION: Resources.RI_BOTTOM_SHEET_ALERT_PENDING_SUBTITLE,
};

export const getDangerAlertTitle = (type: BottomSheetType): string | undefined => titles[type];

export const getDangerAlertText = (type: BottomSheetType): string | undefined => texts[type];
