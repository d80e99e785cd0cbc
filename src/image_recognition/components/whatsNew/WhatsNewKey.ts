/** The announcements; each value is a part of its stored key. */
export const WhatsNewKey = { RI_FOCUS_EXPOSURE: 'RI_FOCUS_EXPOSURE' } as const;

export type WhatsNewKey = (typeof WhatsNewKey)[keyof typeof WhatsNewKey];
