import { useCallback } from 'react';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { deletePhotoModule } from '@/image_recognition/survey/photos/deletePhotoModule';
import { useLeaveWithoutModules } from '@/image_recognition/validation/useLeaveWithoutModules';
import { showErrorToast } from '@/ui/toasts/toasts';

/** Deletes a module, and leaves the screen after the last one. */
export function usePhotoModuleDelete() {
  const leaveWithoutModules = useLeaveWithoutModules();

  return useCallback(
    async (module: CapturedModule): Promise<void> => {
      if (!(await deletePhotoModule(module))) showErrorToast({});
      await leaveWithoutModules();
    },
    [leaveWithoutModules],
  );
}
