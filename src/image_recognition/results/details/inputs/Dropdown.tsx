import { Keyboard, ScrollView, View } from 'react-native';
import { styles } from '@/image_recognition/results/details/inputs/Dropdown.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useBackToClose } from '@/ui/hooks/useBackToClose';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { ChevronDown, ChevronUp } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

export interface DropdownOption {
  label: string;
  value: string;
}

interface DropdownProps {
  /** Tells screen readers what is chosen here. */
  label: string;
  options: readonly DropdownOption[];
  value?: string | null;
  placeholder: string;
  disabled?: boolean;
  /** Lets the open list cover what stands below instead of moving it down. */
  isOverlay?: boolean;
  /** Held by the parent, which can close the list when something else is touched. */
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  onChange: (value: string) => void;
}

/** A box with the chosen option; a press opens the list of all options. */
export function Dropdown({
  label,
  options,
  value,
  placeholder,
  disabled = false,
  isOverlay = false,
  isOpen,
  setOpen,
  onChange,
}: DropdownProps) {
  const chosen = options.find((option) => option.value === value);
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  useBackToClose(isOpen, () => setOpen(false));
  useTouchCover(isOpen);

  return (
    <View style={isOpen && styles.onTop}>
      <Touchable
        accessibilityRole="combobox"
        aria-label={label}
        aria-valuetext={chosen?.label}
        aria-expanded={isOpen}
        disabled={disabled}
        hitSlop={2}
        style={[styles.box, isOpen && styles.boxOpen]}
        onPress={() => {
          // The keyboard would cover the list.
          Keyboard.dismiss();
          setOpen(!isOpen);
        }}
      >
        <BodyText color={chosen ? Color.BLACK_900 : Color.BLACK_500} style={styles.boxText}>
          {chosen?.label ?? placeholder}
        </BodyText>
        {!disabled && (
          <Arrow width={Spacing.MEDIUM} height={Spacing.MEDIUM} color={Color.BLACK_900} />
        )}
      </Touchable>
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          persistentScrollbar
          keyboardShouldPersistTaps="handled"
          style={[styles.list, isOverlay && styles.overlay]}
        >
          {options.map((option) => (
            <Touchable
              key={option.value}
              accessibilityRole="menuitem"
              aria-selected={option === chosen}
              style={[styles.option, option === chosen && styles.optionChosen]}
              onPress={() => {
                setOpen(false);
                onChange(option.value);
              }}
            >
              <BodyText color={Color.BLACK_900}>{option.label}</BodyText>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
