/** The observable values of image recognition, by their public names. */
export * from '@/image_recognition/state/signals/cameraSignals';
export * from '@/image_recognition/state/signals/resultSignals';
export * from '@/image_recognition/state/signals/sessionSignals';
export * from '@/image_recognition/state/signals/setSignalAsync';
export * from '@/services/useSignal';
