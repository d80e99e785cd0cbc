export const Spacing = {
  MINIMAL: 2,
  EXTRA_SMALL: 4,
  TINY: 6,
  SMALL: 8,
  REGULAR: 10,
  MEDIUM: 16,
  LARGE: 24,
  HUGE: 32,
  MASSIVE: 40,
  ULTRA: 60,
} as const;
