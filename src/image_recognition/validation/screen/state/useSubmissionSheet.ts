import { useCallback } from 'react';
import { ResultLevel } from '@/image_recognition/state/enums/results';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { getSurveyCompletionStatus } from '@/image_recognition/survey/finish/getSurveyCompletionStatus';
import { useSendSurvey } from '@/image_recognition/validation/screen/state/useSendSurvey';
import { getBottomSheetAlertsList } from '@/image_recognition/validation/sheet/getBottomSheetAlertsList';
import { getBottomSheetViewUseCase } from '@/image_recognition/validation/sheet/getBottomSheetViewUseCase';
import { useBottomSheetFeedback } from '@/image_recognition/validation/sheet/useBottomSheetFeedback';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useSignal } from '@/services/useSignal';

/** The sheet in which the promoter confirms that the survey is sent. */
export function useSubmissionSheet(isOnline: boolean, openCamera: () => void) {
  const { ref, presentModal, dismissModal, onDismiss, getIsOpen } = useBottomSheetFeedback();
  const { isSending, getStage, sendSurvey } = useSendSurvey(isOnline);
  const modules = useSignal(cameraPhotoModules);
  const situation = { isConnected: isOnline, modules };

  const close = () => {
    if (getStage() !== 'sending') dismissModal();
  };

  /** Answers whether the back button was used up here, for instance to close the sheet. */
  const takeBack = useCallback((): boolean => {
    if (getStage() === 'sending') return true;
    if (getStage() === 'with host') leaveToHost();
    else if (getIsOpen()) dismissModal();
    else return false;
    return true;
  }, [dismissModal, getIsOpen, getStage]);

  return {
    presentModal,
    takeBack,
    sheet: {
      ref,
      onDismiss,
      status: getBottomSheetViewUseCase(situation),
      alerts: getBottomSheetAlertsList(situation),
      canOpenFormResult: getSurveyCompletionStatus({ modules }).resultLevel !== ResultLevel.VALID,
      loading: isSending,
      disabled: isSending,
      sendHandler: () => void sendSurvey().then(close),
      backHandler: close,
      onOpenCamera: () => {
        if (getStage() === 'sending') return;
        dismissModal();
        openCamera();
      },
    },
  };
}
