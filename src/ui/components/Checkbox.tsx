import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Styles } from '@/ui/components/Checkbox.styles';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { useFollowingState } from '@/ui/hooks/useFollowingState';
import { Check } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface CheckboxProps<Value> {
  label?: string | ReactElement;
  /** `onChange` gets this value, which tells several checkboxes apart. */
  value?: Value;
  checked?: boolean;
  readonly?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean, value?: Value) => void;
}

/** A checkbox. Presses on its label do nothing. */
export function Checkbox<Value>({
  label,
  value,
  checked = false,
  readonly = false,
  disabled = false,
  onChange,
}: CheckboxProps<Value>) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const [isChecked, setIsChecked] = useFollowingState(checked);
  const name = typeof label === 'string' ? label : undefined;
  const checkMark = <Check width={14} height={14} color={theme.colors.extraWhite} />;

  return (
    <Row align="center" style={styles.container}>
      {readonly || disabled ? (
        <View
          accessible
          accessibilityRole="checkbox"
          aria-checked={checked}
          aria-disabled
          aria-label={name}
          testID="checkbox-readonly"
          style={[styles.box, checked && styles.checked, disabled && styles.disabled]}
        >
          {checked && checkMark}
        </View>
      ) : (
        <Touchable
          testID="checkbox-button"
          accessibilityRole="checkbox"
          aria-checked={isChecked}
          aria-label={name}
          // In a list, the touch areas of neighbouring checkboxes just meet.
          hitSlop={{ top: 4, bottom: 4, left: 13, right: 13 }}
          style={[styles.box, isChecked && [styles.checked, styles.noBorder]]}
          onPress={() => {
            setIsChecked(!isChecked);
            onChange?.(!isChecked, value);
          }}
        >
          {isChecked && checkMark}
        </Touchable>
      )}
      {label && (
        <View testID="checkbox-label" style={styles.label}>
          {typeof label === 'string' ? (
            <BodyText color={theme.colors.textColor}>{label}</BodyText>
          ) : (
            label
          )}
        </View>
      )}
    </Row>
  );
}
