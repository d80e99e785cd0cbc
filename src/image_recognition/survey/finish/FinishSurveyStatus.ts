/** Where the promoter goes from a finished survey. */
export const FinishSurveyStatus = {
  /** The background sync sends it. */
  BACK_TO_MIRVO: 'BACK_TO_MIRVO',
  /** It is processed at once. */
  RESULT_VISUALIZATION: 'RESULT_VISUALIZATION',
  RESULT_EDITION: 'RESULT_EDITION',
} as const;

export type FinishSurveyStatus = (typeof FinishSurveyStatus)[keyof typeof FinishSurveyStatus];
