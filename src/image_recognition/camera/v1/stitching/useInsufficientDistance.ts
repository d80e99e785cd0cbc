import { useEffect, useState } from 'react';
import { isLandscapeOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useCurrentModule } from '@/image_recognition/camera/protocols/useCurrentModule';
import { useFinishStitching } from '@/image_recognition/camera/protocols/useFinishStitching';
import {
  changeCameraProtocolUseCase,
  confirmThirdPhotoUseCase,
  discardTakenPhotosUseCase,
  updateDiscardPhotoUseCase,
  updateThirdPhotoUseCase,
} from '@/image_recognition/state/capture/captureDialogs';
import * as session from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The progress of the stitched module, and the question that the promoter has to answer next. */
export function useInsufficientDistance() {
  const photoCount = useCurrentModule().currentModule?.photos.length ?? 0;
  const orientation = useSignal(session.appOrientation);
  const isVisibleThirdPhotoDialog = useSignal(session.isVisibleThirdPhotoDialog);
  const hasClosedThirdPhotoDialog = useSignal(session.hasClosedThirdPhotoDialog);
  const [changeOpacitySplitPreview, setChangeOpacitySplitPreview] = useState(false);
  const finish = useFinishStitching();

  const hasTakenSecondPhoto = photoCount > 1;
  const isOnLandscapeOrientation = isLandscapeOrientation(orientation);
  const hasDialogOpened = isVisibleThirdPhotoDialog || !isOnLandscapeOrientation;

  useEffect(() => {
    updateThirdPhotoUseCase(hasTakenSecondPhoto && !hasClosedThirdPhotoDialog);
  }, [hasTakenSecondPhoto, hasClosedThirdPhotoDialog]);

  useEffect(() => {
    updateDiscardPhotoUseCase(false);
    return () => {
      updateDiscardPhotoUseCase(false);
      updateThirdPhotoUseCase(false);
    };
  }, []);

  // Subscribes to the signal, because an effect would run too late: a new protocol replaces this
  // screen at once.
  useEffect(
    () =>
      session.userHasConfirmedDiscardPhoto.subscribe((hasConfirmed) => {
        if (!hasConfirmed) return;
        if (session.userHasChangedPhotoMode.get()) changeCameraProtocolUseCase();
        else discardTakenPhotosUseCase();
      }),
    [],
  );

  return {
    orientation,
    hasTakenSecondPhoto,
    isOnLandscapeOrientation,
    hasDialogOpened,
    hasClosedThirdPhotoDialog,
    shouldRenderLandscapeView: !hasDialogOpened,
    changeOpacitySplitPreview,
    onChangeOpacityInSplitPreview: () => setChangeOpacitySplitPreview((isClear) => !isClear),
    onConfirmDialog: confirmThirdPhotoUseCase,
    onCloseDialog: finish,
  };
}
