import { PhotoMode } from '@/image_recognition/state/enums/modules';

/** A chest freezer that is photographed again stays one, and a shelf stays a shelf. */
export const canChangeCameraModeOnEditPhoto = (
  editedProtocol: PhotoMode | undefined,
  newProtocol: PhotoMode,
): boolean =>
  !editedProtocol ||
  (editedProtocol === PhotoMode.HORIZONTAL) === (newProtocol === PhotoMode.HORIZONTAL);
