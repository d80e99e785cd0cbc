import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';

/** The current survey's uid, which is made when it is first needed. */
export function createOrReturnSurveyUid(): string {
  const { currentSurveyUid, setCurrentSurveyUid } = useSurveyStore.getState();
  if (currentSurveyUid) return currentSurveyUid;

  const uid = generateV4Uuid();
  setCurrentSurveyUid(uid);
  auditLog([LoggerModules.IR_SYNC]).info(`Generated surveyUid: ${uid}`);
  return uid;
}
