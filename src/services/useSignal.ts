import { useSyncExternalStore } from 'react';
import type { Signal } from '@/services/createSignal';

/** The signal's value; its changes draw the component again. */
export const useSignal = <Value>(signal: Signal<Value>): Value =>
  useSyncExternalStore(signal.subscribe, signal.get, signal.get);
