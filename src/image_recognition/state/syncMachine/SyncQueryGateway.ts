export interface CreateSurveyInput {
  environmentId: number;
  formId: number;
  posId: number;
  tenant: string;
  userId: number;
  userName: string;
  surveyUid: string;
  waitConfirmation: boolean;
}

export interface SyncQueryGateway {
  /** Answers the new survey's key. */
  createSurvey(input: CreateSurveyInput): Promise<string>;
}
