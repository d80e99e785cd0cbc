/** The events of image recognition, by their public names. */
export * from '@/image_recognition/state/analytics/InstanaCustomEvents';
export * from '@/image_recognition/state/analytics/MixPanelEvents';
export * from '@/image_recognition/state/analytics/reportIREvent';
export * from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
export * from '@/image_recognition/state/analytics/trackIREvent';
