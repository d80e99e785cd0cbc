import type { ReactNode } from 'react';
import { TextInput, View, type TextInputProps } from 'react-native';
import { FieldFrame, type FieldProps } from '@/ui/tokens/components/fields/FieldFrame';
import { HelpButton } from '@/ui/tokens/components/fields/HelpButton';
import { useFocusFlag } from '@/ui/tokens/components/fields/useFocusFlag';
import { createStyles } from '@/ui/tokens/components/InputField/InputField.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface InputFieldProps extends FieldProps {
  onChangeText?: (text: string) => void;
  error?: boolean;
  leadingIcon?: ReactNode;
  /** Override everything that the field sets itself, also its focus handlers. */
  inputProps?: TextInputProps;
}

export function InputField({
  placeholder,
  value,
  onChangeText,
  disabled = false,
  error = false,
  leadingIcon,
  helpIcon = false,
  onHelpPress,
  inputProps,
  accessibilityLabel,
  ...frame
}: InputFieldProps) {
  const theme = useTheme();
  const { isFocused, focusHandlers } = useFocusFlag();
  const styles = createStyles(theme, { isFocused, hasError: error, isDisabled: disabled });

  return (
    <FieldFrame {...frame}>
      <View style={styles.box}>
        {!!leadingIcon && <View style={styles.leadingIcon}>{leadingIcon}</View>}
        <TextInput
          style={styles.input}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
          placeholderTextColor={theme.colors.textPlaceholder}
          editable={!disabled}
          aria-disabled={disabled}
          accessibilityLabel={accessibilityLabel ?? frame.label}
          {...focusHandlers}
          {...inputProps}
        />
        {helpIcon && (
          <View style={styles.help}>
            <HelpButton onPress={onHelpPress} />
          </View>
        )}
      </View>
    </FieldFrame>
  );
}
