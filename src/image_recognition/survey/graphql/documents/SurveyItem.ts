/** The item of a host survey that an operation is about. */
export interface SurveyItem {
  surveyPk: string;
  /** Stored surveys can lack this id, but the service refuses a request without one. */
  itemId?: number | null;
  itemType: string;
}
