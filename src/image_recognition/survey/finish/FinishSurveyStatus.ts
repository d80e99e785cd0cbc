/** Where the promoter goes from a finished survey. */
export const FinishSurveyStatus = {
  /** Back to the host, while the background sync sends the survey. */
  BACK_TO_MIRVO: 'BACK_TO_MIRVO',
  /** To the result, for which the survey is processed at once. */
  RESULT_VISUALIZATION: 'RESULT_VISUALIZATION',
  RESULT_EDITION: 'RESULT_EDITION',
} as const;

export type FinishSurveyStatus = (typeof FinishSurveyStatus)[keyof typeof FinishSurveyStatus];
