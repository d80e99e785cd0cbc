/** The recognition service's key of a survey. */
export interface SurveyPk {
  value: string;
  /** For keys that tell which capture they belong to; today's don't. */
  uid?: string;
}

export const SurveyPk = {
  fromValue: (value: string): SurveyPk => ({ value }),
};
