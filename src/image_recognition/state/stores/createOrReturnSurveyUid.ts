import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';

/** The current survey's uid, made when it is first needed. */
export function createOrReturnSurveyUid(): string {
  const { currentSurveyUid, setCurrentSurveyUid } = useSurveyStore.getState();
  if (currentSurveyUid) return currentSurveyUid;

  const uid = generateV4Uuid();
  setCurrentSurveyUid(uid);
  audit({
    modules: [LoggerModules.IR_SYNC],
    message: `Generated surveyUid: ${uid}`,
    isInfo: true,
  });
  return uid;
}
