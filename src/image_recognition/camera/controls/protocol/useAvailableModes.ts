import { useMemo } from 'react';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The modes that the promoter may use on this visit. */
export function useAvailableModes(modes: ModeEntry[]): ModeEntry[] {
  const available = useSignal(userParams)?.cameraModeAvailable;
  return useMemo(() => modes.filter(({ id }) => available?.includes(id)), [modes, available]);
}
