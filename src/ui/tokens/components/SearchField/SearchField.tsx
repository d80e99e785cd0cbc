import { Pressable, TextInput, View } from 'react-native';
import { FieldFrame, type FieldProps } from '@/ui/tokens/components/fields/FieldFrame';
import { HelpButton } from '@/ui/tokens/components/fields/HelpButton';
import { useFocusFlag } from '@/ui/tokens/components/fields/useFocusFlag';
import { createStyles } from '@/ui/tokens/components/SearchField/SearchField.styles';
import { SearchLgIcon, XCloseIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface SearchFieldProps extends FieldProps {
  onChangeText?: (text: string) => void;
}

export function SearchField({
  placeholder,
  value,
  onChangeText,
  disabled = false,
  helpIcon = false,
  onHelpPress,
  accessibilityLabel,
  ...frame
}: SearchFieldProps) {
  const theme = useTheme();
  const { fgQuaternary, textDisabled, textPlaceholder } = theme.colors;
  const styles = createStyles(theme);
  const { isFocused, focusHandlers } = useFocusFlag();
  const help = helpIcon && (
    <HelpButton isSteady label="Ajuda" color={fgQuaternary} onPress={onHelpPress} />
  );

  return (
    <FieldFrame {...frame} help={help}>
      <View style={[styles.box, disabled ? styles.disabled : isFocused && styles.focused]}>
        <SearchLgIcon size={20} color={fgQuaternary} />
        <TextInput
          style={styles.input}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
          placeholderTextColor={disabled ? textDisabled : textPlaceholder}
          editable={!disabled}
          aria-disabled={disabled}
          accessibilityLabel={accessibilityLabel ?? frame.label}
          {...focusHandlers}
        />
        {!!value && !disabled && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Limpar seleção"
            hitSlop={8}
            onPress={() => onChangeText?.('')}
          >
            <XCloseIcon size={20} strokeWidth={1} color={fgQuaternary} />
          </Pressable>
        )}
      </View>
    </FieldFrame>
  );
}
