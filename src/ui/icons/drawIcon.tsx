import { Path, Svg } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';
import type { IconProps } from '@/ui/icons/IconProps';

interface Drawing {
  /** Width and height of the view box, from the origin. */
  box?: readonly [width: number, height: number];
  /** Outlines to fill. Where one outline runs against another, it cuts a hole. */
  fill?: string;
  fillRule?: 'evenodd';
  /** Lines to stroke, each entry as a shape of its own. */
  lines?: readonly string[];
  /** In units of the view box. */
  lineWidth?: number;
  /** Defaults of the icon's properties; the size is the view box's when absent. */
  size?: readonly [width: number, height: number];
  color?: string;
  testID?: string;
}

/**
 * Makes an icon of one colour. The drawings share one hand: a grid of 24, lines 2 wide with round
 * ends and joins.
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
