import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraNavigation } from '@/image_recognition/camera/protocols/useCameraNavigation';
import { useDiscardPhotoModal } from '@/image_recognition/camera/protocols/useDiscardPhotoModal';
import { clearCameraWork } from '@/image_recognition/camera/v2/header/clearCameraWork';
import type { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';

const LEAVING_MS = 1000;

const log = auditLog(LoggerModules.IR_CAMERA);

/** The ways out of the second-generation camera. */
export function useCameraHeader() {
  const { orientation } = useDeviceOrientation();
  const { isVisible, show, hide, getOnConfirmCallback } = useDiscardPhotoModal();
  const { goBack } = useCameraNavigation();
  const navigation = useNavigation();
  const isLeaving = useRef(false);

  const leave = async (): Promise<void> => {
    if (isLeaving.current || !navigation.isFocused()) return;
    isLeaving.current = true;
    await clearCameraWork();
    goBack();
    // The host takes a moment to close its screen; should it fail to, the next press counts.
    setTimeout(() => {
      isLeaving.current = false;
    }, LEAVING_MS);
  };

  const onClose = async (type: CloseCameraType): Promise<void> => {
    const protocol = currentPhotoMode.get();
    log.info(`User close camera with type: ${type} and protocol: ${protocol}`);
    const isStitching = protocol === PhotoMode.INSUFFICIENT;
    if (isStitching && currentModule.get()?.photos.length) show();
    else await leave();
  };

  const onConfirm = async (): Promise<void> => {
    // Of a change of the protocol, which waits for this answer.
    const change = getOnConfirmCallback();
    hide();
    if (change) change();
    else await leave();
  };

  return {
    orientation,
    discardPhotoModalConfig: { isVisible, onConfirm, onCancel: hide },
    onClose,
    onInfo: () => log.info('User opened camera info'),
  };
}
