import type { ModuleRecord, SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { ResultLevel } from '@/image_recognition/state/enums/results';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import type { SurveyPk } from '@/image_recognition/state/records/SurveyPk';
import { parseCustomInfo } from '@/image_recognition/survey/finish/parseCustomInfo';

export interface FinishedSurvey {
  id: string;
  applicationId: string;
  surveyUid: string;
  /** Absent until the service has given the survey a key. */
  surveyPk?: SurveyPk;
  params: IRParams;
  modules: ModuleRecord[];
  resultLevel: ResultLevel;
  createdAt: Date;
}

/** Makes the record of a finished survey; after an error an empty one, which the store refuses. */
export function mapExtrasToEntity(survey: FinishedSurvey): SurveyRecord {
  try {
    return createRecord(survey);
  } catch (error) {
    auditLog(LoggerModules.IR_MAP_EXTRAS_TO_ENTITY).error(
      `Error mapping extras to entity: ${stringifyForLog(error)}`,
    );
    return {} as SurveyRecord;
  }
}

function createRecord({ params, createdAt, surveyPk, ...survey }: FinishedSurvey): SurveyRecord {
  const { environmentId, formId, tenant, userId, userName } = params;
  const finishedAt = createdAt.toISOString();
  return {
    ...survey,
    surveyPk: surveyPk?.value ?? null,
    surveyUid: surveyPk?.uid ?? survey.surveyUid,
    ...parseCustomInfo(params.customInfo),
    environmentId,
    formId,
    tenant,
    userId,
    userName,
    appVersion: params.appVersion ?? '',
    posId: params.pointOfSaleId,
    itemId: params.groupId ?? null,
    itemType: params.groupTypeText,
    createdAt: finishedAt,
    repliedAt: finishedAt,
    waitConfirmation: true,
    products: [],
    syncErrors: [],
    sentAt: null,
    openEditResultAt: null,
    editAt: null,
    sendEditAt: null,
    methodVersion: null,
    deadLettered: null,
    deadLetteredAt: null,
  };
}
