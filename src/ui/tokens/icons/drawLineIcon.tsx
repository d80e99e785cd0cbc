import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colorTokens } from '@/ui/tokens/foundation/colorTokens';

interface LineIconProps {
  /** The icon's width and height. */
  size?: number;
  color?: ColorValue;
  strokeWidth?: number;
}

/** A grey that is visible on light and dark surfaces. */
const DEFAULT_COLOR = colorTokens.mirvo.colors.foreground.fgQuaternary;

/** Makes an icon from the path of a line on a grid of 24 by 24. */
export const drawLineIcon = (line: string) =>
  function LineIcon({ size = 24, color = DEFAULT_COLOR, strokeWidth = 2 }: LineIconProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path
          d={line}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
