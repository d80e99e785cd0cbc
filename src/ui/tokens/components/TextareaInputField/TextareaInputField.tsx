import { TextInput, View, type TextInputProps } from 'react-native';
import { FieldFrame, type FieldProps } from '@/ui/tokens/components/fields/FieldFrame';
import { HelpButton } from '@/ui/tokens/components/fields/HelpButton';
import { useFocusFlag } from '@/ui/tokens/components/fields/useFocusFlag';
import { createStyles } from '@/ui/tokens/components/TextareaInputField/TextareaInputField.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface TextareaInputFieldProps extends FieldProps {
  onChangeText?: (text: string) => void;
  error?: boolean;
  /** The least height of the text, which grows as the user types. */
  minHeight?: number;
  /** Override everything that the field sets itself, also its focus handlers. */
  inputProps?: TextInputProps;
}

export function TextareaInputField({
  placeholder,
  value,
  onChangeText,
  disabled = false,
  error = false,
  helpIcon = false,
  onHelpPress,
  minHeight = 120,
  inputProps,
  accessibilityLabel,
  ...frame
}: TextareaInputFieldProps) {
  const theme = useTheme();
  const { isFocused, focusHandlers } = useFocusFlag();
  const styles = createStyles(theme, { isFocused, hasError: error, isDisabled: disabled });

  return (
    <FieldFrame {...frame} help={helpIcon && <HelpButton onPress={onHelpPress} />}>
      <View style={styles.box}>
        <TextInput
          multiline
          scrollEnabled={false}
          style={[styles.input, { minHeight }]}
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
      </View>
    </FieldFrame>
  );
}
