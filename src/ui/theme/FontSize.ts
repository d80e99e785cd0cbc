export const FontSize = {
  EXTRA_SMALL: 10,
  SMALL: 12,
  MEDIUM: 14,
  LARGE: 16,
  EXTRA_LARGE: 18,
} as const;
