export const Tabs = {
  AVAILABLE: 'available',
  MISSING: 'missing',
} as const;

export type Tabs = (typeof Tabs)[keyof typeof Tabs];
