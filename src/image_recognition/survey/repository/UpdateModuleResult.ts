export const UpdateModuleResult = {
  SUCCESS: 'SUCCESS',
  SURVEY_NOT_FOUND: 'SURVEY_NOT_FOUND',
  MODULE_NOT_FOUND: 'MODULE_NOT_FOUND',
  MODULE_ALREADY_SENT: 'MODULE_ALREADY_SENT',
  EXCEPTION: 'EXCEPTION',
} as const;

export type UpdateModuleResult = (typeof UpdateModuleResult)[keyof typeof UpdateModuleResult];
