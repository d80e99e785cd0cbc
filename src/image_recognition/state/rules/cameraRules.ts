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

/**
 * Whether the user is on the list for the second-generation camera, which a flag can also turn on
 * for everybody.
 */
export const canUseCameraV2 = (): boolean =>
  isCurrentUserInList(useCameraStore.getState().usersAllowedUseCameraV2);

export const isHighResolutionModeEnabled = (): boolean =>
  shouldUseHighResolution.get() || isCurrentUserInList(usersAllowedUseHighResolution.get());
