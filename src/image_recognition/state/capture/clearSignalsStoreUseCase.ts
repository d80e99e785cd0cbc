import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import * as camera from '@/image_recognition/state/signals/cameraSignals';
import * as session from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';

/**
 * Resets the signals at the start and the end of a session. Values that are written with
 * `setSignalAsync` after this call stay.
 */
export function clearSignalsStoreUseCase(): void {
  setSignalAsync(session.currentSurveyPk, null);
  setSignalAsync(session.currentModule, null);
  setSignalAsync(session.cameraPhotoModules, []);
  setSignalAsync(session.moduleToEdit, null);
  setSignalAsync(session.keepCurrentFreezerModule, false);
  setSignalAsync(session.isVisibleFreezerCameraDialog, false);
  setSignalAsync(session.hasTakenPhoto, false);
  setSignalAsync(session.hasClosedThirdPhotoDialog, false);
  setSignalAsync(session.userParams, null);
  setSignalAsync(session.lastFreezerIndex, 1);
  setSignalAsync(session.isBannerViewVisible, false);
  setSignalAsync(session.userHasChangedPhotoMode, false);
  setSignalAsync(session.isVisibleThirdPhotoDialog, false);
  setSignalAsync(session.isVisibleDiscardPhotoDialog, false);
  setSignalAsync(session.userHasConfirmedTakenPhoto, false);
  setSignalAsync(session.userHasConfirmedDiscardPhoto, false);
  setSignalAsync(session.isPromotionalTagsEnabled, false);
  setSignalAsync(session.workForegroundAbortControllerSignal, null);
  setSignalAsync(camera.currentZoomMode, camera.defaultZoomMode);
  setSignalAsync(session.appOrientation, ScreenOrientation.PORTRAIT);
  setSignalAsync(session.expectedTotalModules, null);
  setSignalAsync(session.isSurveyPkMocked, false);
  setSignalAsync(camera.usersAllowedUseHighResolution, '');
  setSignalAsync(camera.shouldUseHighResolution, false);
}
