import type { ColorValue } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { Color } from '@/ui/theme/Color';

interface CameraButtonIconProps {
  width?: number;
  height?: number;
  colors?: { camera: ColorValue; circle: ColorValue };
}

const CAMERA =
  'M18.5 25.3A2.8 2.8 0 0 1 21.3 22.5L23.92 22.5L25.34 20A2 2 0 0 1 27.08 19L31.92 19A2 2 0 0 1 33.66 20L35.08 22.5L37.7 22.5A2.8 2.8 0 0 1 40.5 25.3L40.5 36.2A2.8 2.8 0 0 1 37.7 39L21.3 39A2.8 2.8 0 0 1 18.5 36.2L18.5 25.3ZM20.5 25.3L20.5 36.2A.8 .8 0 0 0 21.3 37L37.7 37A.8 .8 0 0 0 38.5 36.2L38.5 25.3A.8 .8 0 0 0 37.7 24.5L34.5 24.5A1 1 0 0 1 33.63 24L31.92 21L27.08 21L25.37 24A1 1 0 0 1 24.5 24.5L21.3 24.5A.8 .8 0 0 0 20.5 25.3ZM24.7 30.5A4.8 4.8 0 1 1 34.3 30.5A4.8 4.8 0 1 1 24.7 30.5ZM26.7 30.5A2.8 2.8 0 1 0 32.3 30.5A2.8 2.8 0 1 0 26.7 30.5Z';

/** The round shutter button. */
export function CameraButtonIcon({
  width = 59,
  height = 59,
  colors = { camera: Color.BLACK_RAW, circle: Color.WHITE_RAW },
}: CameraButtonIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 59 59" fill="none" testID="camera-button-icon">
      <Circle cx={29.5} cy={29.5} r={25} fill={colors.circle} testID="camera-circle" />
      <Circle
        cx={29.5}
        cy={29.5}
        r={28.5}
        stroke={colors.circle}
        strokeWidth={1.5}
        testID="camera-stroke"
      />
      <G testID="camera-color">
        <Path d={CAMERA} fill={colors.camera} />
      </G>
    </Svg>
  );
}
