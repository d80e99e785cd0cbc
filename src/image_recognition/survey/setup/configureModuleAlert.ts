import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { updateExpectedTotalModules } from '@/image_recognition/state/capture/sessionSetters';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';
import { executeGetExpectedShelfCount } from '@/image_recognition/survey/setup/executeGetExpectedShelfCount';
import { onNextTickOfSurvey } from '@/image_recognition/survey/setup/onNextTickOfSurvey';
import { runOnceAtATime } from '@/image_recognition/survey/setup/runOnceAtATime';
import { network } from '@/platform/network';

/** Finds out how many modules to expect, where the promoter's forms ask for it. */
export const configureModuleAlert = runOnceAtATime(
  async (
    surveyPk: string | undefined,
    { formId, groupId, groupTypeText }: IRParams,
    modules: LoggerModule[] = [LoggerModules.IR_MODULE_ALERT],
  ): Promise<void> => {
    const logInfo = (message: string) => audit({ modules, message, isInfo: true });
    const surveyUid = createOrReturnSurveyUid();
    try {
      const { internetReachable } = await network.getState();
      if (!internetReachable) {
        return logInfo('No internet connection to configure module alert. Skipping');
      }
      logInfo('Starting configureModuleAlert');
      const { expectedShelf, expectedShelfForm } = userParams.get() ?? {};
      if (!expectedShelf || !surveyPk) {
        return logInfo('No expected shelf or current survey PK. Skipping');
      }
      if (expectedShelfForm && !expectedShelfForm.includes(formId)) return;

      const count = await executeGetExpectedShelfCount({
        surveyPk,
        itemId: groupId,
        itemType: groupTypeText,
      });
      if (!count) return;
      await onNextTickOfSurvey(surveyUid, () => {
        logInfo(`Expected total modules for survey ${surveyPk}: ${count}`);
        updateExpectedTotalModules(count);
      });
    } catch (error) {
      audit({ modules, message: `Error configuring module alert: ${error}`, isError: true });
    }
  },
);
