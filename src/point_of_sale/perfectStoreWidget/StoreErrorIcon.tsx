import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';

interface StoreErrorIconProps {
  width?: number;
  height?: number;
  colors?: { body: ColorValue; cross: ColorValue };
}

const AWNING =
  'M6 14H34L38 23A5 5 0 0 1 29 25A5.2 5.2 0 0 1 20 25A5.2 5.2 0 0 1 11 25A5 5 0 0 1 2 23Z';
const COUNTER = 'M6 30V43A2 2 0 0 0 8 45H24V33H30V45H32A2 2 0 0 0 34 43V30M11 34H19V40H11Z';
const CROSS = 'M38 4L46 12M46 4L38 12';

/** A shop front with a cross, for scores that couldn't be loaded. */
export function StoreErrorIcon({
  width = 50,
  height = 50,
  colors = { body: Color.BLACK_300, cross: Color.BLACK_300 },
}: StoreErrorIconProps) {
  const line = { strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={width} height={height} viewBox="0 0 50 50" fill="none">
      <Path d={AWNING} stroke={colors.body} {...line} />
      <Path d={COUNTER} stroke={colors.body} {...line} />
      <Path d={CROSS} stroke={colors.cross} {...line} />
    </Svg>
  );
}
