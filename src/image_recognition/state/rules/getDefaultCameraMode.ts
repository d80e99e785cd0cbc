import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';

/** The protocol with which the camera opens when the promoter hasn't chosen one. */
export const getDefaultCameraMode = (): PhotoMode =>
  userParams.get()?.cameraModeAvailable?.[0] ?? PhotoMode.SUFFICIENT;
