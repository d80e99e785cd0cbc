import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/Tag/Tag.styles';
import { XCloseIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface TagProps {
  label?: string;
  closeable?: boolean;
  onClose?: () => void;
  /** A number beside the label. A tag that can be removed doesn't show it. */
  count?: number | string;
  style?: StyleProp<ViewStyle>;
}

export function Tag({ label, closeable = false, onClose, count, style }: TagProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isCounted = !closeable && count !== undefined;
  return (
    <View style={[styles.box, closeable && styles.closeable, isCounted && styles.counted, style]}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {closeable && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Remover tag"
          hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
          style={styles.closeButton}
          onPress={onClose}
        >
          <XCloseIcon size={10} color={theme.colors.textSecondary} />
        </Pressable>
      )}
      {isCounted && (
        <View style={styles.count}>
          <Text style={styles.countText}>{count}</Text>
        </View>
      )}
    </View>
  );
}
