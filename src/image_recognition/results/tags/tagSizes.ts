export type TagSize = 'small' | 'medium' | 'large';

const TEXT_SIZES: Record<TagSize, number> = { small: 10, medium: 12, large: 13 };
const ICON_SIZES: Record<TagSize, number> = { small: 10, medium: 12, large: 14 };

export const getTextSize = (size: TagSize): number => TEXT_SIZES[size];

export const getIconSize = (size: TagSize) => ({
  width: ICON_SIZES[size],
  height: ICON_SIZES[size],
});
