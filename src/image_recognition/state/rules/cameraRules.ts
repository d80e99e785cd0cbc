import { isCurrentUserInList } from '@/image_recognition/state/rules/isCurrentUserInList';
import {
  shouldUseHighResolution,
  shouldUseUltraWideCamera,
  usersAllowedUseHighResolution,
  usersAllowedUseUltraWideCamera,
} from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

export const canUseUltraWideCamera = (): boolean =>
  shouldUseUltraWideCamera.get() ||
  useCameraStore.getState().isUltraWideCameraAccessProfileEnabled ||
  isCurrentUserInList(usersAllowedUseUltraWideCamera.get());

/** The user is listed; the second-generation camera may be on for everybody as well. */
export const canUseCameraV2 = (): boolean =>
  isCurrentUserInList(useCameraStore.getState().usersAllowedUseCameraV2);

export const isHighResolutionModeEnabled = (): boolean =>
  shouldUseHighResolution.get() || isCurrentUserInList(usersAllowedUseHighResolution.get());
