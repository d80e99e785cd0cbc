/** The item of a host survey that an operation speaks of. */
export interface SurveyItem {
  surveyPk: string;
  /** The service refuses a request without it. */
  itemId?: number | null;
  itemType: string;
}
