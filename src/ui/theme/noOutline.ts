import type { ViewStyle } from 'react-native';

/** For what shows its focus itself: a browser would draw its own frame as well. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } satisfies ViewStyle;
