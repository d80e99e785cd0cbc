import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import type { JobSequence } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import { requireAccountOf } from '@/image_recognition/survey/sync/requireAccountOf';
import { sendModule } from '@/image_recognition/survey/sync/sendModule';
import type { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';

export type SendAllModulesResult =
  | { kind: 'SendAllModulesResult.Done'; data: JobSequence[] }
  | { kind: 'SendAllModulesResult.SurveyAlreadySent' }
  | { kind: 'SendAllModulesResult.ModuleWithError'; error: string };

/** Sends the modules that the service doesn't have yet; a failed one doesn't hold up the others. */
export async function sendAllModules(
  survey: SurveyRecord,
  surveyPk: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SendAllModulesResult> {
  const log = (message: string, flags?: { isInfo?: boolean; isError?: boolean }) =>
    audit({
      modules: [LoggerModules.IR_SYNC, LoggerModules.IR_SEND_ALL_MODULES],
      message,
      traceContext,
      ...flags,
    });
  const jobSequence: JobSequence[] = [];
  const errors: SyncSurveyErrors[] = [];
  let isSurveyAlreadySent = false;

  for (const module of survey.modules) {
    await requireAccountOf(survey);
    const { jobPk, displayIndex: display, index } = module;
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
        log(`Module ${index} already sent for SurveyPK: ${surveyPk} - Job: ${jobPk}`, {
          isInfo: true,
        });
        break;
      case 'SendModuleResult.SurveyAlreadySent':
        isSurveyAlreadySent = true;
        break;
      case 'SendModule.Error':
        errors.push(result.type);
    }
  }

  if (errors.length > 0) {
    log(`Error sending module for SurveyPK: ${surveyPk} - Reason: SendModule.Error`, {
      isError: true,
    });
    return { kind: 'SendAllModulesResult.ModuleWithError', error: errors.join('; ') };
  }
  if (isSurveyAlreadySent) {
    log(
      `Current survey already sent for SurveyPK: ${surveyPk} - Reason: SendModuleResult.SurveyAlreadySent`,
      { isInfo: true },
    );
    return { kind: 'SendAllModulesResult.SurveyAlreadySent' };
  }
  log(`Finish send all modules for SurveyPK: ${surveyPk}`);
  return { kind: 'SendAllModulesResult.Done', data: jobSequence };
}
