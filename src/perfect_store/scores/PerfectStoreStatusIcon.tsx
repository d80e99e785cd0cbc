import { View } from 'react-native';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';

interface PerfectStoreStatusIconProps {
  statusColor: string;
  width?: number;
  height?: number;
}

const defaultIconSize = { width: 120, height: 120 };

/** The shop's star in the colour of its standing. */
export function PerfectStoreStatusIcon({
  statusColor,
  width = defaultIconSize.width,
  height = defaultIconSize.height,
}: PerfectStoreStatusIconProps) {
  const { theme } = useTheme();
  return (
    <View>
      <PerfectStoreStar
        width={width}
        height={height}
        colors={{ star: statusColor, body: theme.colors.perfectStoreIcon }}
      />
    </View>
  );
}
