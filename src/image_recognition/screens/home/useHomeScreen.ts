import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { defaultCameraModes } from '@/image_recognition/state/rules/getAvailableCameraModes';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { currentModule, userParams } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useSignal } from '@/services/useSignal';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

export function useHomeScreen() {
  const params = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_HOME>();
  const { navigate } = useNavigation();
  const currentUserParams = useSignal(userParams);
  useBackToNativeBackHandler({ leaveActivity: true });

  const openCamera = useCallback(
    async (mode: PhotoMode): Promise<void> => {
      // An unconfirmed photo doesn't belong to the module that is started now.
      useCameraPreviewStore.getState().setCameraPreview(null);
      setSignalAsync(currentModule, null);
      await onNextTick(() => currentPhotoMode.set(mode));
      navigate(NavigationRoutes.IMAGE_RECOGNITION_CAMERA, { mode });
    },
    [navigate],
  );

  const ways = useMemo(
    () => ({
      navigationToPhotoModeSufficient: () => void openCamera(PhotoMode.SUFFICIENT),
      navigationToPhotoModeInsufficient: () => void openCamera(PhotoMode.INSUFFICIENT),
      navigationToPhotoModeHorizontal: () => void openCamera(PhotoMode.HORIZONTAL),
    }),
    [openCamera],
  );

  return {
    formName: params?.form_name ?? '',
    userParams: currentUserParams,
    availableCameraModes: currentUserParams?.cameraModeAvailable ?? defaultCameraModes,
    ...ways,
  };
}
