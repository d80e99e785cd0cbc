import { useEffect } from 'react';
import { EvaluateCamera } from '@/image_recognition/screens/splash/device/EvaluateCamera';
import {
  EvaluateMemory,
  EvaluateStorage,
} from '@/image_recognition/screens/splash/device/evaluateCapacities';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { roundNoiseAway } from '@/image_recognition/state/rules/roundNoiseAway';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { runOnce } from '@/image_recognition/state/storage/runOnce';

/** Rates the phone for the audit log, once per installation. */
export function useEvaluateDevice(): void {
  useEffect(() => void runOnce(MMKVKeys.IR_DEVICE_EVALUATION, evaluateDevice), []);
}

async function evaluateDevice(): Promise<void> {
  const log = auditLog(LoggerModules.IR_EVALUATE_DEVICE);
  log('Starting device evaluation...');
  const camera = await EvaluateCamera.run();
  const memory = await EvaluateMemory.run();
  const storage = await EvaluateStorage.run();

  const results = [camera, memory, storage];
  const weighted = results.reduce((sum, { score, weight }) => sum + score * weight, 0);
  const evaluation = {
    camera,
    memory,
    storage,
    totalScore: results.reduce((sum, { score }) => sum + score, 0),
    totalScoreWithWeights: Math.ceil(roundNoiseAway(weighted)),
  };
  log(`Device evaluation completed. Final report ${stringifyForLog(evaluation)}`);
}
