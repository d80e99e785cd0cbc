import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { generateCustomSurveyUuid } from '@/image_recognition/state/ids/generateCustomSurveyUuid';
import { createUuid } from '@/platform/createUuid';

/** A new identifier for a survey, a module or a photo. */
export function generateV4Uuid(): string {
  try {
    return generateCustomSurveyUuid();
  } catch (error) {
    auditLog(LoggerModules.IR_SURVEY).error(`Error generating UUID: ${stringifyForLog(error)}`);
    return createUuid();
  }
}
