export const MachineState = {
  AWAITING_SURVEY_PK: 'AWAITING_SURVEY_PK',
  CREATING_SURVEY: 'CREATING_SURVEY',
  /** The service knows the survey. */
  AWAITING_MODULES: 'AWAITING_MODULES',
  PREPROCESSING: 'PREPROCESSING',
  UPLOADING: 'UPLOADING',
  PAUSED: 'PAUSED',
  /** Stopped by a failure that isn't tried again. */
  ERROR: 'ERROR',
  COMPLETED: 'COMPLETED',
} as const;

export type MachineState = (typeof MachineState)[keyof typeof MachineState];
