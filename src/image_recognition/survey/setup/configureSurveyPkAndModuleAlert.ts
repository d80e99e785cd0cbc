import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { configureModuleAlert } from '@/image_recognition/survey/setup/configureModuleAlert';
import { configureSurvey } from '@/image_recognition/survey/setup/configureSurvey';
import { runOnceAtATime } from '@/image_recognition/survey/setup/runOnceAtATime';

interface SetUp {
  params: IRParams;
  /** Which screen asks. */
  auditModule: LoggerModule;
}

/** Makes the open survey known to the service. It never fails; without a key it may run again. */
export const configureSurveyPkAndModuleAlert = runOnceAtATime(
  async ({ params, auditModule }: SetUp): Promise<void> => {
    const surveyPk = await configureSurvey(params, [auditModule, LoggerModules.IR_SURVEY]);
    if (!surveyPk) return;
    await configureModuleAlert(surveyPk, params, [auditModule, LoggerModules.IR_MODULE_ALERT]);
  },
);
