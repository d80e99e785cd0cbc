/** Which kind of module the photo validation lists. */
export const ScreenMode = {
  Module: 'Module',
  Freezer: 'Freezer',
} as const;

export type ScreenMode = (typeof ScreenMode)[keyof typeof ScreenMode];
