export const ModuleTags = {
  LENS_ULTRAWIDE: 'LENS_ULTRAWIDE',
  LENS_NORMAL: 'LENS_NORMAL',
  PROTOCOL_DISTANCE: 'PROTOCOL_DISTANCE',
  PROTOCOL_NO_DISTANCE: 'PROTOCOL_NO_DISTANCE',
  PROTOCOL_FREEZER: 'PROTOCOL_FREEZER',
} as const;

export type ModuleTags = (typeof ModuleTags)[keyof typeof ModuleTags];
