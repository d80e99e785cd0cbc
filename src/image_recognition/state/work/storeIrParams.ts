import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';

export const storeIrParams = (params: IRParams): void => setSignalAsync(irParams, params);
