import { getAvailableCameraModes } from '@/image_recognition/state/rules/getAvailableCameraModes';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { shouldSkipHomeScreen } from '@/image_recognition/state/signals/resultSignals';

/** Even with the flag, the home screen shows where a chest freezer is one of several choices. */
export function shouldNavigateDirectlyToCamera(): boolean {
  const modes = getAvailableCameraModes();
  return (
    shouldSkipHomeScreen.get() && (modes.length === 1 || !modes.includes(PhotoMode.HORIZONTAL))
  );
}

export const shouldNavigateToHomeScreen = (): boolean => !shouldNavigateDirectlyToCamera();
