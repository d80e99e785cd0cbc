import type { ViewStyle } from 'react-native';

type Alignment = { align?: ViewStyle['alignItems']; justify?: ViewStyle['justifyContent'] };

/** The negative margins remove the cells' gaps at the edges of the grid. */
export function getContainerStyle(
  rowGap: number,
  columnGap: number,
  { align, justify }: Alignment = {},
): ViewStyle {
  return {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: align,
    justifyContent: justify,
    marginBottom: -rowGap,
    marginHorizontal: -columnGap / 2,
  };
}

export function getItemContainerStyle(col: number, fill: boolean): ViewStyle {
  return { flexBasis: `${100 / col}%`, flexGrow: fill ? 1 : 0 };
}

export function getItemStyle(rowGap: number, columnGap: number): ViewStyle {
  return { marginBottom: rowGap, paddingHorizontal: columnGap / 2 };
}
