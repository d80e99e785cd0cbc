/** The names of technical events for the monitoring agent. */
export const InstanaCustomEvents = {
  SURVEY_DEAD_LETTERED: 'ri_survey_dead_lettered',
  SURVEY_PROCESSED_SUCCESSFULLY: 'ri_survey_processed_successfully',
  SURVEY_EDITED_SUCCESSFULLY: 'ri_survey_edited_successfully',
  HEALTH_CHECK_LOW_DISK_SPACE: 'ri_health_check_low_disk_space',
  SURVEY_SYNC_TIME: 'ri_survey_sync_time',
  RI_TAKE_PHOTO: 'ri_take_photo',
  RI_PROCESS_PHOTO: 'ri_process_photo',
  RI_FULL_PHOTO_CAPTURE: 'ri_full_photo_capture',
} as const;

export type InstanaCustomEvents = (typeof InstanaCustomEvents)[keyof typeof InstanaCustomEvents];
