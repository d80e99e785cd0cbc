import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { configureModuleAlert } from '@/image_recognition/survey/setup/configureModuleAlert';
import { configureSurvey } from '@/image_recognition/survey/setup/configureSurvey';
import { runOnceAtATime } from '@/image_recognition/survey/setup/runOnceAtATime';

interface SetUp {
  params: IRParams;
  /** The screen's tag in the audit lines. */
  auditModule: LoggerModule;
}

/**
 * Gets the open survey its key and the expected number of modules. Never throws; if the survey got
 * no key, it can be called again.
 */
export const configureSurveyPkAndModuleAlert = runOnceAtATime(
  async ({ params, auditModule }: SetUp): Promise<void> => {
    const surveyPk = await configureSurvey(params, [auditModule, LoggerModules.IR_SURVEY]);
    if (!surveyPk) return;
    await configureModuleAlert(surveyPk, params, [auditModule, LoggerModules.IR_MODULE_ALERT]);
  },
);
