import { PhotoMode } from '@/image_recognition/state/enums/modules';

/**
 * A chest freezer can only be photographed again as a chest freezer, and a shelf only as a shelf.
 */
export const canChangeCameraModeOnEditPhoto = (
  editedProtocol: PhotoMode | undefined,
  newProtocol: PhotoMode,
): boolean =>
  !editedProtocol ||
  (editedProtocol === PhotoMode.HORIZONTAL) === (newProtocol === PhotoMode.HORIZONTAL);
