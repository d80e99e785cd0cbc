import { useTranslation } from 'react-i18next';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/ui/components/buttons/SyncButton.styles';
import { Touchable } from '@/ui/components/Touchable';
import { Sync } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface SyncButtonProps {
  disabled?: boolean;
  onSync?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

export function SyncButton({ disabled, onSync, style }: SyncButtonProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  return (
    <Touchable
      testID="sync-button"
      accessibilityLabel={t(Resources.RI_BUTTON_MODULE_OPTION_REFRESH)}
      disabled={disabled}
      onPress={onSync}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <Sync color={theme.colors.syncButtonColor} />
    </Touchable>
  );
}
