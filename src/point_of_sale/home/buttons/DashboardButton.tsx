import type { ReactElement } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Styles } from '@/point_of_sale/home/buttons/DashboardButton.styles';
import { Touchable } from '@/ui/components/Touchable';
import type { IconProps } from '@/ui/icons/IconProps';
import { tintIcon } from '@/ui/icons/tintIcon';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface DashboardButtonProps {
  title: string;
  Icon: ReactElement<IconProps>;
  onPress?: () => void;
}

/** A device whose shorter side has at least this length is a tablet. */
const TABLET_SIDE = 600;

export function DashboardButton({ title, Icon, onPress }: DashboardButtonProps) {
  const styles = useStyles(Styles);
  const window = useWindowDimensions();
  const width = window.width / (Math.min(window.width, window.height) >= TABLET_SIDE ? 7 : 4);
  const { color } = styles.text;
  return (
    <View testID="dashboard-button" style={[styles.container, { width, minHeight: width - 8 }]}>
      <Touchable
        debounceMs={1000}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.touchable}
      >
        <View testID="dashboard-icon" style={styles.icon}>
          {tintIcon(Icon, color, 24)}
        </View>
        <View testID={title} style={styles.title}>
          <BodySmallText align="center" line={16} color={color}>
            {title}
          </BodySmallText>
        </View>
      </Touchable>
    </View>
  );
}
