import { useTranslation } from 'react-i18next';
import { Text, View, type GestureResponderEvent } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { Styles } from '@/ui/filter/FilterButton.styles';
import { Filter } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface FilterButtonProps {
  /** The number of chosen filters. */
  count?: number;
  /** Hides the button but leaves its place empty. */
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  hideBorder?: boolean;
  hideZeroCount?: boolean;
}

export function FilterButton({
  count = 0,
  disabled = false,
  onPress,
  hideBorder = false,
  hideZeroCount = true,
}: FilterButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);

  return (
    <Touchable
      testID="filter-button"
      accessibilityLabel={
        count > 0 ? `${t(Resources.DO_FILTER)}, ${count}` : t(Resources.DO_FILTER)
      }
      disabled={disabled}
      style={[styles.button, hideBorder && styles.noBorder, disabled && styles.hidden]}
      onPress={onPress}
    >
      <Row align="center" justify="flex-end">
        <View style={styles.iconFrame}>
          <Filter width={18} height={12} color={theme.colors.buttonPrimaryColor} />
        </View>
        {(count > 0 || !hideZeroCount) && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{count > 99 ? '99+' : count}</Text>
          </View>
        )}
      </Row>
    </Touchable>
  );
}
