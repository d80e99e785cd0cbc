import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { updateExpectedTotalModules } from '@/image_recognition/state/capture/sessionSetters';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';
import { executeGetExpectedShelfCount } from '@/image_recognition/survey/setup/executeGetExpectedShelfCount';
import { onNextTickOfSurvey } from '@/image_recognition/survey/setup/onNextTickOfSurvey';
import { runOnceAtATime } from '@/image_recognition/survey/setup/runOnceAtATime';
import { network } from '@/platform/network/network';

/** Finds out how many modules to expect, where the promoter's forms ask for it. */
export const configureModuleAlert = runOnceAtATime(
  async (
    surveyPk: string | undefined,
    { formId, groupId, groupTypeText }: IRParams,
    modules: LoggerModule[] = [LoggerModules.IR_MODULE_ALERT],
  ): Promise<void> => {
    const log = auditLog(modules);
    const surveyUid = createOrReturnSurveyUid();
    try {
      const { internetReachable } = await network.getState();
      if (!internetReachable) {
        return log.info('No internet connection to configure module alert. Skipping');
      }
      log.info('Starting configureModuleAlert');
      const { expectedShelf, expectedShelfForm } = userParams.get() ?? {};
      if (!expectedShelf || !surveyPk) {
        return log.info('No expected shelf or current survey PK. Skipping');
      }
      if (expectedShelfForm && !expectedShelfForm.includes(formId)) return;

      const count = await executeGetExpectedShelfCount({
        surveyPk,
        itemId: groupId,
        itemType: groupTypeText,
      });
      if (!count) return;
      await onNextTickOfSurvey(surveyUid, () => {
        log.info(`Expected total modules for survey ${surveyPk}: ${count}`);
        updateExpectedTotalModules(count);
      });
    } catch (error) {
      log.error(`Error configuring module alert: ${error}`);
    }
  },
);
