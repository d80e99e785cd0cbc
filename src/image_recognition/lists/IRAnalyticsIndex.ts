/** The events of image recognition, for other features only. */
export * from '@/image_recognition/state/analytics/InstanaCustomEvents';
export * from '@/image_recognition/state/analytics/MixPanelEvents';
export * from '@/image_recognition/state/analytics/reportIREvent';
export * from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
export * from '@/image_recognition/state/analytics/trackIREvent';
