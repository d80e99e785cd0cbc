import { useCallback } from 'react';
import { getStripPresence } from '@/image_recognition/camera/controls/protocol/getStripPresence';
import { useAvailableModes } from '@/image_recognition/camera/controls/protocol/useAvailableModes';
import { useModeScrollSnap } from '@/image_recognition/camera/controls/protocol/useModeScrollSnap';
import { cameraModeTextsV2 } from '@/image_recognition/camera/device/cameraModeTexts';
import { canChangeCameraModeOnEditPhoto } from '@/image_recognition/camera/device/canChangeCameraModeOnEditPhoto';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useEditModule } from '@/image_recognition/camera/protocols/useEditModule';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { isIOS } from '@/platform/os';

/** The second-generation camera's choice of protocols. */
export function useCameraProtocolSelector() {
  const cameraMode = useAvailableModes(cameraModeTextsV2);
  const { protocol, onChange } = useCameraProtocol();
  const editedProtocol = useEditModule().module?.protocol;

  const canChange = useCallback(
    (mode: PhotoMode) => canChangeCameraModeOnEditPhoto(editedProtocol, mode),
    [editedProtocol],
  );
  const { scrollRef, isReady, onPressMode, ...snap } = useModeScrollSnap({
    cameraMode,
    availableCount: cameraMode.length,
    protocol,
    onChange,
    canChangeOnSnap: canChange,
  });

  const currentIndex = cameraMode.findIndex(({ id }) => id === protocol);
  return {
    ...snap,
    protocol,
    cameraMode,
    canChange,
    shouldAnimate: isIOS(),
    scroll: {
      ref: scrollRef,
      ...getStripPresence({ isReady, offsets: snap.offsets, currentIndex }),
    },
    onChangeCameraProtocol(index: number, mode: PhotoMode) {
      if (canChange(mode)) onPressMode(index, mode);
    },
  };
}
