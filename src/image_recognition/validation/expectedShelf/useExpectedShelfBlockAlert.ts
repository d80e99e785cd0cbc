import {
  cameraPhotoModules,
  expectedTotalModules,
  userParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { ExpectedShelfBlockLevel } from '@/image_recognition/survey/finish/ExpectedShelfBlockLevel';
import { useSignal } from '@/services/useSignal';

export interface ExpectedShelfAlert {
  visible: boolean;
  count: number;
  total: number;
}

/** Tells whether the survey can't be sent because of its number of modules. */
export function useExpectedShelfBlockAlert(): ExpectedShelfAlert {
  const count = useSignal(cameraPhotoModules).length;
  const total = useSignal(expectedTotalModules) ?? 0;
  const level = useSignal(userParams)?.expectedShelfBlockLevel;
  return { visible: isBlocked(count, total, level), count, total };
}

function isBlocked(count: number, total: number, level?: string): boolean {
  if (!level || !total || !count || count === total) return false;
  if (level === ExpectedShelfBlockLevel.LESS) return count < total;
  if (level === ExpectedShelfBlockLevel.MORE) return count > total;
  return true;
}
