import { getDevConfig } from '@/image_recognition/screens/splash/development/devConfig';
import { initDevConfig } from '@/image_recognition/screens/splash/development/initDevConfig';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  currentSurveyPk,
  irParams,
  isSurveyPkMocked,
} from '@/image_recognition/state/signals/sessionSignals';
import { checkFormResultLevel } from '@/image_recognition/survey/finish/checkFormResultLevel';

/** The survey whose result a developer wants to see without taking photos, if one is configured. */
export async function mockSurvey() {
  const file = getDevConfig();
  if (!file) return null;

  const { surveyPk, groupId, groupTypeText } = file;
  auditLog(LoggerModules.IR_SPLASH_SCREEN).info(
    `Mocking data for config.dev.json file with ${stringifyForLog({ surveyPk, groupId, groupTypeText })}`,
  );
  await onNextTick(() => {
    isSurveyPkMocked.set(true);
    currentSurveyPk.set(surveyPk);
  });
  const params = irParams.get();
  const survey = {
    itemId: groupId || params?.groupId,
    itemType: groupTypeText || params?.groupTypeText,
    surveyPk,
    id: generateV4Uuid(),
    resultLevel: checkFormResultLevel(),
  };
  await initDevConfig();
  return survey;
}
