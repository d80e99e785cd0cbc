/** What the submission sheet has to say before a survey is sent. */
export const BottomSheetType = {
  SUCCESS: 'SUCCESS',
  RETRY_PHOTO: 'RETRY_PHOTO',
  REPROVED_PHOTO: 'REPROVED_PHOTO',
  CONFIRM_SUBMISSION: 'CONFIRM_SUBMISSION',
  PENDING_VALIDATION: 'PENDING_VALIDATION',
  NO_CONNECTION_SUBMISSION: 'NO_CONNECTION_SUBMISSION',
} as const;

export type BottomSheetType = (typeof BottomSheetType)[keyof typeof BottomSheetType];

export interface BottomSheetStatus {
  type: BottomSheetType;
  /** The modules that it is about. */
  count: number;
  /** All modules. */
  total: number;
}
