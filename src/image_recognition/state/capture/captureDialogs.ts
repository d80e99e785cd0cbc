import {
  hasClosedThirdPhotoDialog,
  isVisibleDiscardPhotoDialog,
  isVisibleThirdPhotoDialog,
  userHasChangedPhotoMode,
  userHasConfirmedDiscardPhoto,
} from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';

export const updateThirdPhotoUseCase = (isVisible: boolean): void =>
  setSignalAsync(isVisibleThirdPhotoDialog, isVisible);

export const refuseThirdPhotoUseCase = (): void => updateThirdPhotoUseCase(false);

export function confirmThirdPhotoUseCase(): void {
  isVisibleThirdPhotoDialog.set(false);
  hasClosedThirdPhotoDialog.set(true);
}

export const updateDiscardPhotoUseCase = (isVisible: boolean): void =>
  setSignalAsync(isVisibleDiscardPhotoDialog, isVisible);

export function discardTakenPhotosUseCase(): void {
  isVisibleThirdPhotoDialog.set(false);
  userHasChangedPhotoMode.set(false);
  isVisibleDiscardPhotoDialog.set(false);
  userHasConfirmedDiscardPhoto.set(false);
}

export function clearDialogSignalsUseCase(): void {
  hasClosedThirdPhotoDialog.set(false);
  isVisibleThirdPhotoDialog.set(false);
  isVisibleDiscardPhotoDialog.set(false);
}

/**
 * Resets the dialogs after a change of the capture protocol, one signal after the other: the
 * screens react to each change by itself.
 */
export function changeCameraProtocolUseCase(): void {
  setSignalAsync(isVisibleDiscardPhotoDialog, false);
  setTimeout(() => userHasConfirmedDiscardPhoto.set(false), 1);
  setTimeout(() => userHasChangedPhotoMode.set(false), 2);
  setTimeout(() => hasClosedThirdPhotoDialog.set(false), 3);
}
