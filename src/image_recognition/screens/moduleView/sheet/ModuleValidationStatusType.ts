export const ModuleValidationStatusType = { CRITICAL: 0, WARNING: 1, SUCCESS: 2 } as const;

export type ModuleValidationStatusType =
  (typeof ModuleValidationStatusType)[keyof typeof ModuleValidationStatusType];
