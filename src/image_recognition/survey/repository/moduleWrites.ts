import type { ModuleRecord } from '@/database/schemas/imageRecognition';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { auditRepositoryError } from '@/image_recognition/survey/repository/auditRepositoryError';
import { changeSurvey } from '@/image_recognition/survey/repository/changeSurvey';
import { UpdateModuleResult } from '@/image_recognition/survey/repository/UpdateModuleResult';

interface ModuleAddress {
  surveyId: string;
  moduleId: string;
}

/** Lets `modify` change one module of a stored survey, within one transaction. */
export async function updateModule(
  { surveyId, moduleId }: ModuleAddress,
  modify: (module: ModuleRecord) => UpdateModuleResult,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<UpdateModuleResult> {
  let result: UpdateModuleResult = UpdateModuleResult.SURVEY_NOT_FOUND;
  try {
    await changeSurvey(surveyId, ({ modules }) => {
      const module = modules.find(({ id }) => id === moduleId);
      result = module ? modify(module) : UpdateModuleResult.MODULE_NOT_FOUND;
      return { modules };
    });
    return result;
  } catch (error) {
    auditRepositoryError(
      `Error on updating module - SurveyID: ${surveyId} - ModuleID: ${moduleId} - Error: ${error}`,
      traceContext,
    );
    return UpdateModuleResult.EXCEPTION;
  }
}

export const markModuleAsSent = (
  address: ModuleAddress,
  sentAt: string,
  traceContext?: SessionContext,
): Promise<UpdateModuleResult> =>
  updateModule(
    address,
    (module) => {
      module.sentAt = sentAt;
      return UpdateModuleResult.SUCCESS;
    },
    traceContext,
  );

/**
 * Stores a module's job. The first one stays, because the service may already have photos for it.
 */
export const setModuleJobPk = (
  address: ModuleAddress,
  jobPk: string,
): Promise<UpdateModuleResult> =>
  updateModule(address, (module) => {
    if (module.jobPk) return UpdateModuleResult.MODULE_ALREADY_SENT;
    module.jobPk = jobPk;
    return UpdateModuleResult.SUCCESS;
  });
