import type { ReactNode } from 'react';
import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/ButtonGroup/ButtonGroup.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface ButtonGroupItem {
  label?: string;
  icon?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

interface ButtonGroupProps {
  items: ButtonGroupItem[];
  iconPosition?: 'none' | 'leading' | 'only';
  style?: StyleProp<ViewStyle>;
}

export function ButtonGroup({ items, iconPosition = 'none', style }: ButtonGroupProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.row, style]}>
      {items.map(({ label, icon, selected, disabled, onPress, accessibilityLabel }, position) => (
        <Pressable
          key={position}
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel ?? label}
          aria-selected={!!selected}
          aria-disabled={!!disabled}
          disabled={disabled}
          onPress={onPress}
          style={[
            styles.item,
            iconPosition !== 'none' && styles[iconPosition],
            position < items.length - 1 && styles.divided,
            disabled ? styles.disabled : selected && styles.selected,
          ]}
        >
          {iconPosition !== 'none' && <View style={styles.icon}>{icon}</View>}
          {iconPosition !== 'only' && (
            <Text
              numberOfLines={1}
              style={[
                styles.label,
                disabled ? styles.disabledLabel : selected && styles.selectedLabel,
              ]}
            >
              {label}
            </Text>
          )}
        </Pressable>
      ))}
    </View>
  );
}
