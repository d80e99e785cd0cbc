import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { WarningBadge } from '@/ui/icons/drawings/WarningBadge';

interface InternetWarningProps {
  width?: number;
  height?: number;
  strokeColor?: ColorValue;
}

const FAN = 'M58 86L9.45 30.15A74 74 0 0 1 106.55 30.15Z';

/** Has no view box, so the picture stays 135 by 95 whatever `width` and `height` are. */
export function InternetWarning({
  width = 24,
  height = 24,
  strokeColor = '#4B4B4B',
}: InternetWarningProps) {
  return (
    <Svg width={width} height={height} fill="none" testID="internet-warning-icon">
      <Path d={FAN} stroke={strokeColor} strokeWidth={11.509} />
      <WarningBadge x={113} y={73} />
    </Svg>
  );
}
