import { getRealm } from '@/database/getRealm';
import type { Results } from '@/database/Results';
import {
  ImageRecognitionSurveySchemaName,
  type SurveyRecord,
} from '@/database/schemas/imageRecognition';
import { ResultLevel } from '@/image_recognition/state/enums/results';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { auditRepositoryError } from '@/image_recognition/survey/repository/auditRepositoryError';
import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';
import { getPropertyName as field } from '@/image_recognition/survey/repository/getPropertyName';

type Surveys = Results<SurveyRecord>;

/** Finished surveys that the service hasn't accepted yet and that the sync hasn't given up. */
export async function getAllUnsentSurveys(
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SurveyRecord[]> {
  const unsent = `${field('sentAt')} == null`;
  const alive = `(${field('deadLettered')} == null OR ${field('deadLettered')} == false)`;
  const surveys = await query(
    (stored) => stored.filtered(`${unsent} AND ${alive}`).slice(),
    'Error on retrieving all image recognition surveys not sent',
    traceContext,
  );
  return surveys ?? [];
}

/** Sent surveys whose corrections, if there are any, the service hasn't accepted yet. */
export async function getAllUnsentEditResultSurveys(
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SurveyRecord[]> {
  const pending = `${field('sentAt')} != null AND ${field('sendEditAt')} == null`;
  const surveys = await query(
    (stored) =>
      stored.filtered(`${pending} AND ${field('resultLevel')} == $0`, ResultLevel.EDIT).slice(),
    'Error retrieving all image recognition surveys at edit result not sent',
    traceContext,
  );
  return surveys ?? [];
}

export const getSurvey = (surveyId: string): Promise<SurveyRecord | null> =>
  query(
    (stored) => stored.filtered(`${field('id')} == $0`, surveyId).at(0),
    `Error on retrieving survey - SurveyID: ${surveyId}`,
  );

export const getSurveyByApplicationId = (applicationId: string): Promise<SurveyRecord | null> =>
  queryOfCurrentTenant(
    (stored) => stored.filtered(`${field('applicationId')} == $0`, applicationId).at(0),
    `Error on retrieving survey by application id - ApplicationID: ${applicationId}`,
  );

/** Of the surveys that answer items of one host survey, the one with the greatest key. */
export const getSurveyByApplicationIdStartingWith = (
  hostSurveyId: string,
): Promise<SurveyRecord | null> =>
  queryOfCurrentTenant(
    (stored) => sortByKey(ofHostSurvey(stored, hostSurveyId)).at(0),
    describeHostSurveyFailure(hostSurveyId),
  );

/** The same, without the surveys that have no key yet. */
export const getSurveyByApplicationIdStartingWithAndSurveyPk = (
  hostSurveyId: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SurveyRecord | null> =>
  queryOfCurrentTenant(
    (stored) => {
      const surveyPk = field('surveyPk');
      const keyed = `${surveyPk} != null AND ${surveyPk} != ''`;
      return sortByKey(ofHostSurvey(stored, hostSurveyId).filtered(keyed)).at(0);
    },
    describeHostSurveyFailure(hostSurveyId),
    traceContext,
  );

/** With the slash, so that survey 12 doesn't find those of survey 123. */
const ofHostSurvey = (stored: Surveys, hostSurveyId: string): Surveys =>
  stored.filtered(`${field('applicationId')} BEGINSWITH $0`, `${hostSurveyId}/`);

const sortByKey = (surveys: Surveys): Surveys => surveys.sorted(field('surveyPk'), true);

const describeHostSurveyFailure = (hostSurveyId: string): string =>
  `Error on retrieving survey by application id starting with - MirvoSurveyID: ${hostSurveyId}`;

/**
 * The phone can hold surveys of another account, in which the same number means another survey.
 * While the host can't tell the account nothing is found: the promoter had better photograph twice
 * than be kept from it by somebody else's survey.
 */
const queryOfCurrentTenant = <Found>(
  read: (stored: Surveys) => Found | undefined,
  failure: string,
  traceContext?: SessionContext,
): Promise<Found | null> =>
  query(
    async (stored) =>
      read(stored.filtered(`${field('tenant')} ==[c] $0`, await getCurrentTenant())),
    failure,
    traceContext,
  );

/** A failure is only audited: for the caller nothing was found. */
async function query<Found>(
  read: (stored: Surveys) => Found | undefined | Promise<Found | undefined>,
  failure: string,
  traceContext?: SessionContext,
): Promise<Found | null> {
  try {
    const realm = await getRealm();
    return (await read(realm.objects(ImageRecognitionSurveySchemaName))) ?? null;
  } catch (error) {
    auditRepositoryError(`${failure} - Error: ${error}`, traceContext);
    return null;
  }
}
