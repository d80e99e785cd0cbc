import {
  cameraPhotoModules,
  expectedTotalModules,
  irParams,
  userParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The number of modules, and how many the service expects; 0 if it expects no certain number. */
export function usePhotoModuleData() {
  const currentModuleLength = useSignal(cameraPhotoModules).length;
  const expected = useSignal(expectedTotalModules) ?? 0;
  const forms = useSignal(userParams)?.expectedShelfForm;
  const formId = useSignal(irParams)?.formId;

  const isForForm = !forms?.length || forms.some((form) => form === formId);
  const expectedTotal = isForForm ? expected : 0;
  return {
    expectedTotal,
    currentModuleLength,
    isModuleAlertVisible:
      expectedTotal > 0 && currentModuleLength > 0 && currentModuleLength !== expectedTotal,
  };
}
