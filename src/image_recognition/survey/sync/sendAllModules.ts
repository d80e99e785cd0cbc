import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import type { JobSequence } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import { countOutages } from '@/image_recognition/state/foreground/outages';
import { sendModule } from '@/image_recognition/survey/sync/sendModule';
import type { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';

export type SendAllModulesResult =
  | { kind: 'SendAllModulesResult.Done'; data: JobSequence[] }
  | { kind: 'SendAllModulesResult.SurveyAlreadySent' }
  | {
      kind: 'SendAllModulesResult.ModuleWithError';
      error: string;
      /** Whether at least one module failed for another reason than an outage. */
      isRefused: boolean;
    };

/** Sends the modules that the service doesn't have yet; a failed one doesn't hold up the others. */
export async function sendAllModules(
  survey: SurveyRecord,
  surveyPk: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SendAllModulesResult> {
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_SEND_ALL_MODULES], traceContext);
  const jobSequence: JobSequence[] = [];
  const errors: SyncSurveyErrors[] = [];
  let isSurveyAlreadySent = false;
  let isRefused = false;

  for (const module of survey.modules) {
    const { jobPk, displayIndex: display, index } = module;
    const outagesBefore = countOutages();
    const result =
      module.sentAt && jobPk
        ? { kind: 'SendModuleResult.SurveyModuleAlreadySent' as const }
        : await sendModule(survey, surveyPk, module, traceContext);
    switch (result.kind) {
      case 'SendModuleResult.Success':
        jobSequence.push(result.data);
        break;
      case 'SendModuleResult.SurveyModuleAlreadySent':
        jobSequence.push({ jobPk: jobPk!, display, module: index });
        log.info(`Module ${index} already sent for SurveyPK: ${surveyPk} - Job: ${jobPk}`);
        break;
      case 'SendModuleResult.SurveyAlreadySent':
        isSurveyAlreadySent = true;
        break;
      case 'SendModule.Error':
        errors.push(result.type);
        if (countOutages() === outagesBefore) isRefused = true;
    }
  }

  if (errors.length > 0) {
    log.error(`Error sending module for SurveyPK: ${surveyPk} - Reason: SendModule.Error`);
    return { kind: 'SendAllModulesResult.ModuleWithError', error: errors.join('; '), isRefused };
  }
  if (isSurveyAlreadySent) {
    log.info(
      `Current survey already sent for SurveyPK: ${surveyPk} - Reason: SendModuleResult.SurveyAlreadySent`,
    );
    return { kind: 'SendAllModulesResult.SurveyAlreadySent' };
  }
  log(`Finish send all modules for SurveyPK: ${surveyPk}`);
  return { kind: 'SendAllModulesResult.Done', data: jobSequence };
}
