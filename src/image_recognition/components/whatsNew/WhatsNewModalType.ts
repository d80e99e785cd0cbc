export const WhatsNewModalType = {
  /** Shown only once. */
  ONCE: 'once',
  /** Shown once a day, on as many days as the announcement allows. */
  DAILY: 'daily',
} as const;

export type WhatsNewModalType = (typeof WhatsNewModalType)[keyof typeof WhatsNewModalType];
