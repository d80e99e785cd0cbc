import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { updateSignalModule } from '@/image_recognition/survey/prevalidation/updateSignalModule';

const { NOT_PROCESSED, UPLOAD_ERROR } = ValidationStatus;

/** Marks a module as not processed, so that the next validation uploads it again. */
function setNotProcessedStatus(moduleId: string): void {
  const module = cameraPhotoModules.get().find(({ id }) => id === moduleId);
  if (!module) return;
  module.validationStatus = NOT_PROCESSED;
  updateSignalModule(module);
}

/** Does the same for all modules whose upload has failed. */
function setAllUploadErrorToNotProcessed(): Promise<void> {
  return onNextTick(() => {
    const modules = cameraPhotoModules.get();
    if (!modules.some(({ validationStatus }) => validationStatus === UPLOAD_ERROR)) return;
    cameraPhotoModules.set(
      modules.map((module) =>
        module.validationStatus === UPLOAD_ERROR
          ? { ...module, validationStatus: NOT_PROCESSED }
          : module,
      ),
    );
  });
}

const operations = { setNotProcessedStatus, setAllUploadErrorToNotProcessed };

export const useModuleValidationStatus = () => operations;
