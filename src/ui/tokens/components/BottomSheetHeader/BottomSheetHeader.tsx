import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Badge } from '@/ui/tokens/components/Badge';
import { createStyles } from '@/ui/tokens/components/BottomSheetHeader/BottomSheetHeader.styles';
import { sheetTypes, type SheetType } from '@/ui/tokens/components/BottomSheetHeader/sheetTypes';
import { XCloseIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

export interface BottomSheetHeaderProps {
  type?: SheetType;
  title?: string;
  description?: string;
  dragHandle?: boolean;
  onClose?: () => void;
  /** Only sheets that confirm, warn or report an error have an alert line. */
  showAlert?: boolean;
  alertText?: string;
  alertSupportText?: string;
  style?: StyleProp<ViewStyle>;
}

export function BottomSheetHeader({
  type = 'Confirmation',
  title,
  description,
  dragHandle = true,
  onClose,
  showAlert = false,
  alertText,
  alertSupportText,
  style,
}: BottomSheetHeaderProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { Icon, iconColor, circleColor, alertVariant } = sheetTypes[type];
  const circle = theme.colors[circleColor];

  return (
    <View style={[styles.container, style]}>
      {dragHandle && (
        <View aria-hidden style={styles.handleRow}>
          <View style={styles.handle} />
        </View>
      )}
      <View style={[styles.content, type === 'Info' && styles.infoContent]}>
        <View aria-hidden style={[styles.iconCircle, { backgroundColor: circle }]}>
          {/* The dark theme fills some circles with the very colour of their icon. */}
          <Icon size={24} color={iconColor === circle ? theme.colors.textWhite : iconColor} />
        </View>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
        </View>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Fechar"
        style={styles.closeButton}
        onPress={onClose}
      >
        <XCloseIcon size={24} color={theme.colors.textPrimary} />
      </TouchableOpacity>
      {showAlert && alertVariant && (
        <View style={styles.alert}>
          {!!alertText && <Badge label={alertText} variant={alertVariant} />}
          {!!alertSupportText && <Text style={styles.alertSupport}>{alertSupportText}</Text>}
        </View>
      )}
    </View>
  );
}
