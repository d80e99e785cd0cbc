import { Path, Svg } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';
import type { IconProps } from '@/ui/icons/IconProps';

interface Drawing {
  /** The width and height of the view box. */
  box?: readonly [width: number, height: number];
  /** Outlines to fill. An inner outline in the opposite direction cuts a hole. */
  fill?: string;
  fillRule?: 'evenodd';
  /** Lines to draw, each as a shape of its own. */
  lines?: readonly string[];
  /** The lines' width in units of the view box. */
  lineWidth?: number;
  /** The icon's usual width and height; without them, those of the view box. */
  size?: readonly [width: number, height: number];
  color?: string;
  testID?: string;
}

/**
 * Makes an icon of one colour. All drawings have the same style: a grid of 24 by 24, and lines of
 * width 2 with round ends and corners.
 */
export function drawIcon({
  box = [24, 24],
  fill,
  fillRule,
  lines = [],
  lineWidth = 2,
  size = box,
  color: ownColor = Color.BLACK,
  testID: ownTestID,
}: Drawing) {
  return function Icon({
    width = size[0],
    height = size[1],
    color = ownColor,
    testID = ownTestID,
    style,
  }: IconProps) {
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${box[0]} ${box[1]}`}
        fill="none"
        testID={testID}
        style={style}
      >
        {fill && <Path d={fill} fill={color} fillRule={fillRule} />}
        {lines.map((line) => (
          <Path
            key={line}
            d={line}
            stroke={color}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    );
  };
}
