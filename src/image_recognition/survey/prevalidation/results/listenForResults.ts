import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { currentSurveyPk, irParams } from '@/image_recognition/state/signals/sessionSignals';
import type { PreProcessResult } from '@/image_recognition/survey/graphql/documents/getPreProcessResultDocument';
import { onSurveyChangesDocument } from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
import { subscribe } from '@/image_recognition/survey/graphql/subscribe';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { handlePreProcessResult } from '@/image_recognition/survey/prevalidation/results/handlePreProcessResult';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';
import { getErrorMessage } from '@/services/getErrorMessage';

/**
 * Applies the service's verdicts to the open survey's modules, until the returned function is
 * called.
 */
export function listenForResults(): (() => void) | undefined {
  if (validationMarks.isSubscriptionRunning) {
    auditValidation('onSurveyChanges subscription is already running. Skipping');
    return undefined;
  }
  auditValidation('Starting onSurveyChanges subscription');
  const surveyPk = currentSurveyPk.get();
  const params = irParams.get();
  if (!surveyPk || !params) {
    const reason = surveyPk
      ? `No params found for survey: ${surveyPk} to start subscription`
      : 'No SurveyPK found to start subscription';
    auditValidation.error(reason);
    return undefined;
  }

  auditValidation('Subscribing to onSurveyChanges and listening for data');
  let isOpen = true;
  const end = () => {
    // The mark may belong to a later subscription by now.
    if (!isOpen) return;
    isOpen = false;
    auditValidation('Ending onSurveyChanges subscription');
    validationMarks.isSubscriptionRunning = false;
    void subscription.then((handle) => handle?.unsubscribe());
  };
  const endWithError = (error: object) => {
    auditValidation.error(`Error on getting subscription Data - ${stringifyForLog(error)}`);
    end();
  };
  const subscription = subscribe({
    document: onSurveyChangesDocument,
    variables: { itemId: params.groupId, itemType: params.groupTypeText, surveyPk },
    onData({ data }) {
      const result = data?.onSurveyChanges?.preProcessResult;
      if (result) applyResult(result, endWithError);
      else endWithError({ error: `No ${data ? 'preProcessResult' : 'data'} from onSurveyChanges` });
    },
    onError: endWithError,
    unsubscribeOnFirstData: false,
    shouldSkipTimeout: true,
  });
  validationMarks.isSubscriptionRunning = true;
  return end;
}

function applyResult(result: PreProcessResult, onError: (error: object) => void): void {
  try {
    const { jobPk, problems, status } = result;
    const received = stringifyForLog({ jobPk, problems: problems ?? [], status });
    auditValidation(
      `Received onSurveyChanges data - ${received} - Survey PK: ${currentSurveyPk.get()}`,
    );
    handlePreProcessResult(result);
  } catch (error) {
    onError({ error: `Error on receiving subscriptionData: ${getErrorMessage(error)}` });
  }
}
