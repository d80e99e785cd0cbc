import {
  BottomSheetType,
  type BottomSheetStatus,
} from '@/image_recognition/validation/sheet/BottomSheetType';
import {
  countPhotoProblems,
  type SheetSituation,
} from '@/image_recognition/validation/sheet/countPhotoProblems';

/** All problems with the photos, each with the number of modules that have it. */
export function getBottomSheetAlertsList({
  isConnected,
  modules,
}: SheetSituation): BottomSheetStatus[] {
  const { pending, uploadErrors, rejected } = countPhotoProblems(modules);
  const { PENDING_VALIDATION, NO_CONNECTION_SUBMISSION, RETRY_PHOTO, REPROVED_PHOTO } =
    BottomSheetType;
  const total = modules.length;
  return [
    { type: isConnected ? PENDING_VALIDATION : NO_CONNECTION_SUBMISSION, count: pending, total },
    { type: RETRY_PHOTO, count: uploadErrors, total },
    { type: REPROVED_PHOTO, count: rejected, total },
  ].filter(({ count }) => count > 0);
}
