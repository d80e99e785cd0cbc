import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Text,
  TouchableOpacity,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { createStyles } from '@/ui/tokens/components/Button/Button.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface ButtonProps {
  variant?: 'primary' | 'secondary' | 'link';
  /** Makes a square button that shows only `icon`. Screen readers still read `label`. */
  iconOnly?: boolean;
  label?: string;
  leadingIcon?: ReactNode;
  trailingIcon?: ReactNode;
  icon?: ReactNode;
  loading?: boolean;
  loadingLabel?: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  variant = 'primary',
  iconOnly = false,
  label,
  leadingIcon,
  trailingIcon,
  icon,
  loading = false,
  loadingLabel = 'Submitting...',
  disabled = false,
  onPress,
  style,
}: ButtonProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const isBlocked = disabled || loading;
  const isLink = variant === 'link';

  const spinnerColors = {
    primary: colors.textWhite,
    secondary: colors.textSecondary,
    link: colors.textLink,
  };
  const spinner = <ActivityIndicator size="small" color={spinnerColors[variant]} />;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={isBlocked}
      aria-busy={loading}
      disabled={isBlocked}
      onPress={onPress}
      style={[
        styles.box,
        iconOnly && styles.iconOnly,
        styles[variant],
        !isLink &&
          (disabled ? styles[`${variant}Disabled`] : loading && styles[`${variant}Loading`]),
        style,
      ]}
    >
      {iconOnly ? (
        loading ? (
          spinner
        ) : (
          icon
        )
      ) : (
        <>
          {loading ? spinner : leadingIcon}
          <Text
            numberOfLines={1}
            style={[
              styles.label,
              disabled ? styles.disabledLabel : styles[`${variant}Label`],
              isLink && !isBlocked && styles.underlined,
            ]}
          >
            {loading ? loadingLabel : label}
          </Text>
          {!loading && trailingIcon}
        </>
      )}
    </TouchableOpacity>
  );
}
