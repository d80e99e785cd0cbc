import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { storeCurrentSurveyPk } from '@/image_recognition/state/capture/sessionSetters';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { getSurveyByApplicationIdStartingWith } from '@/image_recognition/survey/repository/surveyQueries';

/** All items of one survey share a key: a further item takes over that of the first. */
export async function restoreSurveyKey({ surveyId, userName }: IRParams): Promise<void> {
  const log = auditLog(LoggerModules.IR_SPLASH_SCREEN);
  const hostSurveyId = String(surveyId);
  const survey = await getSurveyByApplicationIdStartingWith(hostSurveyId, userName);
  log.info(
    `Checking for multiple categories survey with ID: ${hostSurveyId} - hasSurvey: ${!!survey}`,
  );
  if (!survey) return;

  const { surveyUid, surveyPk } = survey;
  useSurveyStore.getState().setCurrentSurveyUid(surveyUid);
  if (!surveyPk) {
    log.info(
      `Survey with multiple categories found without SurveyPK. SurveyUID returned: ${surveyUid}.`,
    );
    return;
  }
  storeCurrentSurveyPk(surveyPk);
  log.info(`Survey with multiple categories found. SurveyPK: ${surveyPk}.`);
}
