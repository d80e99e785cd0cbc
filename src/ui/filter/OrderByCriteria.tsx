import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Dot } from '@/ui/components/Dot';
import { Touchable } from '@/ui/components/Touchable';
import { Styles } from '@/ui/filter/OrderByCriteria.styles';
import type { IconProps } from '@/ui/icons/IconProps';
import { tintIcon } from '@/ui/icons/tintIcon';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { RobotoBodyText, RobotoHeadline6Text } from '@/ui/typography/TypographyIndex';

interface OrderByCriteriaProps {
  /** The text or icon inside the circle. */
  label: string | ReactElement<IconProps>;
  /** The text under the circle, with a dot beside it while the option is selected. */
  text?: string;
  selected?: boolean;
  onPress?: () => void;
}

/** One of the orders in which a list can be sorted. */
export function OrderByCriteria({ label, text, selected = false, onPress }: OrderByCriteriaProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const { color } = styles.title;

  return (
    <Touchable
      testID="order-by-criteria"
      accessibilityRole="radio"
      aria-checked={selected}
      aria-label={text}
      style={styles.container}
      onPress={onPress}
    >
      <View style={[styles.circle, selected && styles.selected]}>
        {typeof label === 'string' ? (
          <RobotoHeadline6Text color={color}>{label}</RobotoHeadline6Text>
        ) : (
          tintIcon(label, color, 20)
        )}
      </View>
      {text && (
        <View style={styles.caption}>
          <RobotoBodyText align="center" line={21} color={color}>
            {text}
          </RobotoBodyText>
          {selected && <Dot size={6} color={theme.colors.carefulBlue500} style={styles.dot} />}
        </View>
      )}
    </Touchable>
  );
}
