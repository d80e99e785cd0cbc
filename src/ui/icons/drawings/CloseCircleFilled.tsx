import type { ColorValue } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

interface CloseCircleFilledProps {
  width?: number;
  height?: number;
  circleColor?: ColorValue;
  closeColor?: ColorValue;
}

const CROSS =
  'M7.6 6.4L13.6 12.4A.85 .85 0 0 1 12.4 13.6L6.4 7.6A.85 .85 0 0 1 7.6 6.4ZM13.6 7.6L7.6 13.6A.85 .85 0 0 1 6.4 12.4L12.4 6.4A.85 .85 0 0 1 13.6 7.6Z';

export function CloseCircleFilled({
  width = 20,
  height = 20,
  circleColor = '#D63E47',
  closeColor = '#fff',
}: CloseCircleFilledProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 20 20"
      fill="none"
      testID="close-circle-filled-icon"
    >
      <Circle cx={10} cy={10} r={10} fill={circleColor} />
      <Path d={CROSS} fill={closeColor} />
    </Svg>
  );
}
