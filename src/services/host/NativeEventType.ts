/** The events that the host sends. */
export const NativeEventType = {
  /** The user checked in or out. */
  CHECK_IN_EVENT: 'checkInChanged',
  /** The host wants the stored photos sent. */
  IMAGE_RECOGNITION_SYNC_PHOTOS: 'imageRecognitionSyncPhotos',
  SUBMITTED_SURVEY_EVENT: 'submittedSurvey',
} as const;

export type NativeEventType = (typeof NativeEventType)[keyof typeof NativeEventType];
