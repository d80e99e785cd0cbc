/** The tabs of a shop's home. */
export const ScreenTabs = { POS_DATA: '1', DASHBOARD: '2' } as const;

export type ScreenTabs = (typeof ScreenTabs)[keyof typeof ScreenTabs];
