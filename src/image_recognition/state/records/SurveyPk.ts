/** The recognition service's key of a survey. */
export interface SurveyPk {
  value: string;
  /** The survey's uid, for keys that tell it; those of today don't. */
  uid?: string;
}

export const SurveyPk = {
  fromValue: (value: string): SurveyPk => ({ value }),
};
