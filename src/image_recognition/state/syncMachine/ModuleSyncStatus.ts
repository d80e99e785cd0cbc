export const ModuleSyncStatus = {
  QUEUED: 'QUEUED',
  PREPROCESSING: 'PREPROCESSING',
  UPLOADING: 'UPLOADING',
  UPLOADED: 'UPLOADED',
  ERROR: 'ERROR',
} as const;

export type ModuleSyncStatus = (typeof ModuleSyncStatus)[keyof typeof ModuleSyncStatus];
