import type { Signal } from '@/services/createSignal';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';

/** Writes the value on the next tick; such writes land in the order of the calls. */
export function setSignalAsync<Value>(signal: Signal<Value>, value: Value): void {
  onNextTick(() => signal.set(value));
}
