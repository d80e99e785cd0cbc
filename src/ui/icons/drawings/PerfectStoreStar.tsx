import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';

interface PerfectStoreStarProps {
  width?: number;
  height?: number;
  colors?: { body: ColorValue; star: ColorValue };
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** The body leaves a gap round the star, which may have the same colour. */
const BODY =
  'M4.5 2H19.5L22.5 8.5A3 3 0 0 1 20.5 11.3V20.5A1.5 1.5 0 0 1 19 22H5A1.5 1.5 0 0 1 3.5 20.5V11.3A3 3 0 0 1 1.5 8.5ZM11.37 6.66A0.68 0.68 0 0 1 12.63 6.66L14.31 10.49L18.49 10.93A0.68 0.68 0 0 1 18.87 12.11L15.75 14.91L16.64 19.01A0.68 0.68 0 0 1 15.63 19.74L12 17.63L8.37 19.74A0.68 0.68 0 0 1 7.36 19.01L8.25 14.91L5.13 12.11A0.68 0.68 0 0 1 5.51 10.93L9.69 10.49Z';
const STAR =
  'M11.54 8.43A.5 .5 0 0 1 12.46 8.43L13.7 11.25L16.77 11.57A.5 .5 0 0 1 17.05 12.44L14.76 14.5L15.41 17.51A.5 .5 0 0 1 14.67 18.05L12 16.5L9.33 18.05A.5 .5 0 0 1 8.59 17.51L9.24 14.5L6.95 12.44A.5 .5 0 0 1 7.23 11.57L10.3 11.25Z';

export function PerfectStoreStar({
  width = 48,
  height = 48,
  colors = { body: Color.BLACK_900, star: Color.YELLOW_300 },
  testID,
  style,
}: PerfectStoreStarProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      testID={testID}
      style={style}
    >
      <Path d={BODY} fill={colors.body} fillRule="evenodd" />
      <Path d={STAR} fill={colors.star} />
    </Svg>
  );
}
