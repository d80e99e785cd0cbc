import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import type { ValidationProblems } from '@/image_recognition/state/enums/modules';

/** The translation key for each problem. */
const reasons: Record<ValidationProblems, string> = {
  LOW_QUALITY: Resources.RI_REJECTED_PHOTO_POOR_QUALITY,
  BAD_ANGLE: Resources.RI_REJECTED_PHOTO_ANGLED,
  BAD_FOCUS: Resources.RI_REJECTED_PHOTO_OUT_FOCUS,
  NOT_A_SHELF: Resources.RI_REJECTED_PHOTO_NOT_DISPLAY,
  OUT_OF_FRAME: Resources.RI_REJECTED_PHOTO_OUT_FRAME,
  STITCH_FAILED: Resources.RI_REJECTED_PHOTO_STITCH_FAILED,
  OTHER: Resources.RI_REJECTED_PHOTO_OTHER,
};

/** Why the service rejected a module's photos, in the promoter's language. */
export const getDisapprovedReasons = (
  problems?: (ValidationProblems | undefined)[],
): string | undefined =>
  problems?.map((problem) => i18n.t((problem && reasons[problem]) ?? reasons.OTHER)).join(', ');
