import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { files } from '@/platform/files/files';
import { system } from '@/platform/system';

const GIGABYTE = 2 ** 30;

export const EvaluateMemory = {
  async run() {
    const { size, score } = await grade('memory', [8, 4], () => {
      if (system.totalMemory === null) throw new Error("The phone doesn't tell its memory");
      return system.totalMemory;
    });
    return { ramInGB: size, score, weight: 0.3 };
  },
};

export const EvaluateStorage = {
  async run() {
    const { size, score } = await grade(
      'storage',
      [64, 32],
      async () => (await files.getDiskSpace()).total,
    );
    return { storageInGB: size, score, weight: 0.1 };
  },
};

/** Scores 5 points from `good` gigabytes on, 3 points from `fair` gigabytes on, otherwise 1. */
async function grade(
  what: string,
  [good, fair]: [number, number],
  readBytes: () => number | Promise<number>,
) {
  try {
    const size = Math.ceil((await readBytes()) / GIGABYTE);
    return { size, score: size >= good ? 5 : size >= fair ? 3 : 1 };
  } catch (error) {
    auditLog(LoggerModules.IR_EVALUATE_DEVICE).error(`Device ${what} evaluation failed: ${error}`);
    return { size: 0, score: 0 };
  }
}
