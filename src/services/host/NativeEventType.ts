/** What the host tells the module. */
export enum NativeEventType {
  /** The user checked in or out. */
  CHECK_IN_EVENT = 'checkInChanged',
  /** The host wants the stored photos sent. */
  IMAGE_RECOGNITION_SYNC_PHOTOS = 'imageRecognitionSyncPhotos',
  SUBMITTED_SURVEY_EVENT = 'submittedSurvey',
}
