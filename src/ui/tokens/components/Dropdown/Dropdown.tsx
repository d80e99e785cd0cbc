import { useContext, useState, type ReactNode } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { BottomSheet } from '@/ui/tokens/components/BottomSheet';
import { createStyles } from '@/ui/tokens/components/Dropdown/Dropdown.styles';
import { FieldFrame, type FieldProps } from '@/ui/tokens/components/fields/FieldFrame';
import { HelpButton } from '@/ui/tokens/components/fields/HelpButton';
import { ChevronDownIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface DropdownProps extends FieldProps {
  /** The chosen option's text, not its key. */
  value?: string;
  onSelect?: (value: string) => void;
  bottomSheetTitle?: string;
  bottomSheetDescription?: string;
  /** Draws the options. Each calls `choose` when it is pressed, which also closes the sheet. */
  renderOptions?: (choose: (value: string) => void) => ReactNode;
}

export function Dropdown({
  placeholder,
  value,
  onSelect,
  disabled = false,
  helpIcon = false,
  onHelpPress,
  bottomSheetTitle = 'Selecionar',
  bottomSheetDescription,
  renderOptions,
  accessibilityLabel,
  ...frame
}: DropdownProps) {
  const theme = useTheme();
  const { fgQuaternary } = theme.colors;
  const styles = createStyles(theme, disabled);
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (chosen: string) => {
    onSelect?.(chosen);
    close();
  };

  return (
    <FieldFrame
      {...frame}
      hasLabelRow={!!frame.label || frame.required || helpIcon}
      help={helpIcon && <HelpButton color={fgQuaternary} onPress={onHelpPress} />}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? frame.label ?? 'Dropdown'}
        accessibilityValue={{ text: value }}
        aria-disabled={disabled}
        activeOpacity={0.7}
        disabled={disabled}
        style={styles.box}
        onPress={() => setIsOpen(true)}
      >
        <Text numberOfLines={1} style={value ? styles.value : styles.placeholder}>
          {value || placeholder}
        </Text>
        <ChevronDownIcon size={20} color={fgQuaternary} />
      </TouchableOpacity>
      <ModalWindow
        visible={isOpen}
        transparent
        statusBarTranslucent
        animationType="slide"
        supportedOrientations={['portrait', 'landscape']}
        onRequestClose={close}
      >
        <View style={styles.window}>
          <BottomSheet
            title={bottomSheetTitle}
            description={bottomSheetDescription}
            onClose={close}
            onPrimary={close}
            onSecondary={close}
            style={{ paddingBottom }}
          >
            <ScrollView style={styles.options}>{renderOptions?.(choose)}</ScrollView>
          </BottomSheet>
        </View>
      </ModalWindow>
    </FieldFrame>
  );
}
