/** How the sending of a survey ended. */
export const SendSurveyResult = {
  SUCCESS: 0,
  CREATE_SURVEY_ERROR: 1,
  SURVEY_ALREADY_SENT: 2,
  SEND_SURVEY_JOB_SEQUENCE_MISSING_MODULES: 3,
  PROCESS_SURVEY_ERROR: 4,
} as const;

export type SendSurveyResult = (typeof SendSurveyResult)[keyof typeof SendSurveyResult];
