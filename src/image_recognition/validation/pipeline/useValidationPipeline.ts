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

  // Draws the screen again when one of these changes, since each can make a next step possible.
  useSignal(cameraPhotoModules);
  useSignal(currentSurveyPk);
  useSignal(irParams);
  const { canConfigure, canValidate, canSubscribe } = getValidationNeeds(isOnline);

  useEffect(() => {
    if (!isOnline) return;
    // Uploads that failed while the phone was offline get another try.
    void setAllUploadErrorToNotProcessed();
    // Tries again regularly: the service may be out of reach although the phone is online.
    const timer = setInterval(setUpValidation, NEXT_TRY_MS);
    return () => clearInterval(timer);
  }, [isOnline, setAllUploadErrorToNotProcessed, setUpValidation]);

  useEffect(() => {
    if (isOnline) void setUpValidation();
  }, [isOnline, canConfigure, canValidate, canSubscribe, setUpValidation]);

  return { isOnline };
}
