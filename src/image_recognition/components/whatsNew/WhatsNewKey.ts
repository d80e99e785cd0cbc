/** The announcements' names, which are part of their keys in the phone's storage. */
export const WhatsNewKey = { RI_FOCUS_EXPOSURE: 'RI_FOCUS_EXPOSURE' } as const;

export type WhatsNewKey = (typeof WhatsNewKey)[keyof typeof WhatsNewKey];
