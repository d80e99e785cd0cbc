import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { StarRegular, StarSolid } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { size, TOUCHABLE_ACTIVE_OPACITY } from '@/ui/theme/StylesFactory';
import { useTheme } from '@/ui/theme/useTheme';

interface FavoritePosButtonProps {
  onPress: () => void;
  isFavorite: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FavoritePosButton({
  onPress,
  isFavorite,
  disabled = false,
  style,
}: FavoritePosButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const Star = isFavorite ? StarSolid : StarRegular;
  return (
    <Touchable
      testID="toggle-pos-favorite-button"
      accessibilityRole="button"
      accessibilityLabel={t(Resources.STORE_HUB_FAVORITES)}
      accessibilityState={{ selected: isFavorite, disabled }}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <Star color={theme.colors.syncButtonColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...size(Spacing.HUGE, Spacing.HUGE),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
  },
  disabled: { opacity: TOUCHABLE_ACTIVE_OPACITY },
});
