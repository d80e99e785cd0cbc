import { SendEditResultStatus } from '@/image_recognition/results/finish/SendEditResultStatus';
import { trackResultEditionClick } from '@/image_recognition/results/finish/trackResultEditionClick';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ResultScreenType } from '@/image_recognition/state/enums/results';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { currentSurveyPk } from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { markSurveyAsEdited } from '@/image_recognition/survey/finish/marks/markSurveyAsEdited';
import { waitForCorrections } from '@/image_recognition/survey/repository/corrections';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { sendEditSurveyResult } from '@/image_recognition/survey/sync/edits/sendEditSurveyResult';
import { planLaterPass, shortenWaits } from '@/image_recognition/survey/sync/laterPass';
import { delay } from '@/platform/delay';

const SENDING_LIMIT_MS = 15_000;

const log = auditLog([LoggerModules.IR_FINISH_SCREEN]);

/**
 * Sends the promoter's corrections, if the result could be corrected. If the service doesn't take
 * them now, a later sync sends them. Answers undefined only if the survey isn't found.
 */
export async function finishResult(): Promise<SendEditResultStatus | undefined> {
  const { resultType, currentSurveyId } = resultScreenConfig.get();
  if (resultType !== ResultScreenType.EDITION) {
    log(`Finishing Results View for Survey ${currentSurveyPk.get()}`);
    return SendEditResultStatus.SUCCESS;
  }

  const { applicationId } = useSurveyStore.getState();
  log(
    `Finishing Results Edit for Survey ${currentSurveyPk.get()} - ApplicationId: ${applicationId}`,
  );
  await waitForCorrections();
  // Found by its own id, because there can be several surveys of the same item.
  const survey = applicationId && currentSurveyId && (await getSurvey(currentSurveyId));
  if (!survey) {
    log.error(`Survey with applicationId ${applicationId} not found`);
    return undefined;
  }
  const editAt = await markSurveyAsEdited(survey.id, survey.surveyPk);
  const isAccepted = await Promise.race([
    sendEditSurveyResult(survey, editAt),
    delay(SENDING_LIMIT_MS).then(() => false),
  ]);
  if (isAccepted) {
    trackResultEditionClick(survey);
    return SendEditResultStatus.SUCCESS;
  }
  shortenWaits();
  planLaterPass('corrections', true);
  return SendEditResultStatus.STORED;
}
