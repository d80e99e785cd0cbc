/** Why a sent survey ends on the error screen. */
export const FinishSurveyErrors = {
  /** It is stored, but the phone was offline when it had to be processed. */
  NETWORK_ERROR: 'NETWORK_ERROR',
  /** It is stored, but couldn't be processed. */
  PROCESS_SURVEY: 'PROCESS_SURVEY',
  /** Nobody knows whether it is stored. */
  FATAL_ERROR: 'FATAL_ERROR',
} as const;

export type FinishSurveyErrors = (typeof FinishSurveyErrors)[keyof typeof FinishSurveyErrors];
