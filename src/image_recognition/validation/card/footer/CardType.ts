import { Resources } from '@/i18n/Resources';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import { Color } from '@/ui/theme/Color';

/** What a card's footer shows: the module's state, or that there is no connection. */
export type CardType = ValidationStatus | 'NO_CONNECTION';

export const ICON_SIZE = 19;

const waiting = { color: Color.BLUE_900, background: Color.BLUE_100 };
const failed = { color: Color.RED_900, background: Color.RED_100 };

export const baseCardColors: Record<CardType, { color: string; background: string }> = {
  NOT_PROCESSED: waiting,
  UPLOADING: waiting,
  PROCESSING: waiting,
  APPROVED: { color: Color.GREEN_900, background: Color.GREEN_100 },
  REJECTED: failed,
  UPLOAD_ERROR: failed,
  NO_CONNECTION: { color: Color.BLACK_700, background: Color.BLACK_100 },
};

/** Translation keys. A rejected module shows the reasons instead, if they are known. */
export const baseCardTexts: Record<CardType, string> = {
  NOT_PROCESSED: Resources.RI_STATUS_PENDING_QUALITY_CHECK,
  UPLOADING: Resources.APPLICATION_LOADING,
  PROCESSING: Resources.RI_ANALYZING_PHOTO_QUALITY,
  APPROVED: Resources.RI_STATUS_APPROVED,
  REJECTED: Resources.RI_STATUS_UPLOAD_ERROR,
  UPLOAD_ERROR: Resources.RI_STATUS_UPLOAD_ERROR,
  NO_CONNECTION: Resources.RI_STATUS_NO_CONNECTION,
};
