/** What the submission sheet can be about. */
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
  /** How many modules have this status. */
  count: number;
  /** How many modules there are. */
  total: number;
}
