import { useState, type ReactElement } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { Gap } from '@/ui/components/Gap';
import { Styles } from '@/ui/components/Input.styles';
import { Row } from '@/ui/components/Row';
import type { IconProps } from '@/ui/icons/IconProps';
import { tintIcon } from '@/ui/icons/tintIcon';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface InputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  Icon?: ReactElement<IconProps>;
  /** Puts the icon after the text. */
  rightIcon?: boolean;
  disabled?: boolean;
  onChange?: (text: string) => void;
}

/** A text field that starts empty and holds its text itself. */
export function Input({
  Icon,
  rightIcon = false,
  disabled = false,
  onChange,
  style,
  ...props
}: InputProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const [text, setText] = useState('');
  const icon = Icon && tintIcon(Icon, theme.colors.inputIcon, Spacing.LARGE);

  return (
    <Row align="center" style={styles.container}>
      {icon && !rightIcon && (
        <>
          <Gap small />
          {icon}
        </>
      )}
      <TextInput
        accessibilityLabel={props.placeholder}
        {...props}
        value={text}
        autoCorrect={false}
        editable={!disabled}
        selectTextOnFocus={!disabled}
        placeholderTextColor={theme.colors.inputPlaceholder}
        style={[styles.field, style]}
        onChangeText={(newText) => {
          setText(newText);
          onChange?.(newText);
        }}
      />
      {icon && rightIcon && (
        <>
          {icon}
          <Gap small />
        </>
      )}
    </Row>
  );
}
