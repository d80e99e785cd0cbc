/** The reasons why the error screen opens after sending. */
export const FinishSurveyErrors = {
  /** The survey is stored, but the phone was offline when it had to be processed. */
  NETWORK_ERROR: 'NETWORK_ERROR',
  /** The survey is stored, but couldn't be processed. */
  PROCESS_SURVEY: 'PROCESS_SURVEY',
  /** The survey may not be stored. */
  FATAL_ERROR: 'FATAL_ERROR',
} as const;

export type FinishSurveyErrors = (typeof FinishSurveyErrors)[keyof typeof FinishSurveyErrors];
