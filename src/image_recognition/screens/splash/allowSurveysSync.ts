import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { initSurveysSync } from '@/image_recognition/survey/sync/initSurveysSync';

/** Surveys are synced only on phones where image recognition has been opened once. */
export async function allowSurveysSync(): Promise<void> {
  const log = auditLog(LoggerModules.IR_SPLASH_SCREEN);
  if (keyValueStorage.getBoolean(MMKVKeys.HAS_IR_ACCESS)) return;
  try {
    keyValueStorage.set(MMKVKeys.HAS_IR_ACCESS, true);
    log.info('Granted access permission to the Image Recognition (RI) module.');
    await initSurveysSync();
  } catch (error) {
    log.error(`Error granting access permission to the Image Recognition (RI) module: ${error}`);
  }
}
