import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { closeSurvey } from '@/image_recognition/survey/finish/closeSurvey';
import { leaveToHost } from '@/services/navigation/leaveToHost';

const log = auditLog(LoggerModules.IR_FINISH_SURVEY);

/** Closes image recognition in any case; the host gets the finished survey if there is one. */
export function leaveImageRecognition(): void {
  try {
    closeSurvey();
  } catch (error) {
    log.error(`Leaving without a survey: ${stringifyForLog(error)}`);
    useSurveyStore.getState().setApplicationId(null);
    leaveToHost();
  }
}
