export const ValidationStatus = {
  NOT_PROCESSED: 'NOT_PROCESSED',
  UPLOADING: 'UPLOADING',
  PROCESSING: 'PROCESSING',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  UPLOAD_ERROR: 'UPLOAD_ERROR',
} as const;

export type ValidationStatus = (typeof ValidationStatus)[keyof typeof ValidationStatus];
