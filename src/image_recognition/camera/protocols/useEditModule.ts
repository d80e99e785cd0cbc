import { moduleToEdit } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The module that is being photographed again. */
export const useEditModule = () => ({ module: useSignal(moduleToEdit) });
