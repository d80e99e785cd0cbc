import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/BottomSheetActions/BottomSheetActions.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

export interface BottomSheetActionsProps {
  variant?: 'default' | 'destructive';
  primaryLabel?: string;
  secondaryLabel?: string;
  onPrimary?: () => void;
  onSecondary?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BottomSheetActions({
  variant = 'default',
  primaryLabel = 'Confirmar',
  secondaryLabel = 'Cancelar',
  onPrimary,
  onSecondary,
  style,
}: BottomSheetActionsProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.container, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={primaryLabel}
        activeOpacity={0.8}
        style={[styles.button, styles.primary, variant === 'destructive' && styles.destructive]}
        onPress={onPrimary}
      >
        <Text style={styles.primaryLabel}>{primaryLabel}</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={secondaryLabel}
        activeOpacity={0.8}
        style={[styles.button, styles.secondary]}
        onPress={onSecondary}
      >
        <Text style={styles.secondaryLabel}>{secondaryLabel}</Text>
      </TouchableOpacity>
    </View>
  );
}
