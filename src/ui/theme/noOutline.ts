import type { ViewStyle } from 'react-native';

/** For controls that show their focus themselves: removes the frame that browsers add. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } satisfies ViewStyle;
