import { useEffect } from 'react';
import {
  cameraPhotoModules,
  currentSurveyPk,
  irParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { useModuleValidationStatus } from '@/image_recognition/validation/card/useModuleValidationStatus';
import { getValidationNeeds } from '@/image_recognition/validation/pipeline/getValidationNeeds';
import { useSetUpValidation } from '@/image_recognition/validation/pipeline/useSetUpValidation';
import { useSignal } from '@/services/useSignal';

const NEXT_TRY_MS = 30_000;

/** Keeps the validation of the photos going while its screen is open and the phone is online. */
export function useValidationPipeline() {
  const { isOnline, setUpValidation } = useSetUpValidation();
  const { setAllUploadErrorToNotProcessed } = useModuleValidationStatus();

  // Each change of them can leave something to do.
  useSignal(cameraPhotoModules);
  useSignal(currentSurveyPk);
  useSignal(irParams);
  const { canConfigure, canValidate, canSubscribe } = getValidationNeeds(isOnline);

  useEffect(() => {
    if (!isOnline) return;
    // What a lost connection has cut off is no failure of the photos.
    void setAllUploadErrorToNotProcessed();
    // The service can be out of reach without the phone's noticing.
    const timer = setInterval(setUpValidation, NEXT_TRY_MS);
    return () => clearInterval(timer);
  }, [isOnline, setAllUploadErrorToNotProcessed, setUpValidation]);

  useEffect(() => {
    if (isOnline) void setUpValidation();
  }, [isOnline, canConfigure, canValidate, canSubscribe, setUpValidation]);

  return { isOnline };
}
