import {
  BottomSheetType,
  type BottomSheetStatus,
} from '@/image_recognition/validation/sheet/BottomSheetType';
import {
  countPhotoProblems,
  type SheetSituation,
} from '@/image_recognition/validation/sheet/countPhotoProblems';

/** Chooses what the submission sheet shows: the first problem of the survey, or a last question. */
export function getBottomSheetViewUseCase(situation: SheetSituation): BottomSheetStatus {
  const { isConnected, modules } = situation;
  const total = modules.length;
  const { pending, uploadErrors, rejected } = countPhotoProblems(modules);
  const { PENDING_VALIDATION, NO_CONNECTION_SUBMISSION } = BottomSheetType;

  if (pending > 0) {
    const type = isConnected ? PENDING_VALIDATION : NO_CONNECTION_SUBMISSION;
    return { type, count: pending, total };
  }
  if (!isConnected) return { type: NO_CONNECTION_SUBMISSION, count: total, total };
  if (uploadErrors > 0) return { type: BottomSheetType.RETRY_PHOTO, count: uploadErrors, total };
  if (rejected > 0) return { type: BottomSheetType.REPROVED_PHOTO, count: rejected, total };
  return { type: BottomSheetType.CONFIRM_SUBMISSION, count: total, total };
}
