import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Styles } from '@/ui/components/Radio.styles';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface RadioProps<Value> {
  label: string | ReactElement;
  value: Value;
  checked?: boolean;
  readonly?: boolean;
  disabled?: boolean;
  /** Gets `checked` as it was before the press: the caller decides what is checked next. */
  onChange?: (checked: boolean, value: Value) => void;
  testID?: string;
}

/** In a list, the touch areas of neighbouring radio buttons just meet. */
const HIT_SLOP = { top: 4, bottom: 4, left: 12, right: 12 };

export function Radio<Value>({
  label,
  value,
  checked = false,
  readonly = false,
  disabled = false,
  onChange,
  testID,
}: RadioProps<Value>) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const drawnLabel =
    typeof label === 'string' ? (
      <BodyText color={theme.colors.textColor} style={styles.label}>
        {label}
      </BodyText>
    ) : (
      label
    );

  const state = {
    accessibilityRole: 'radio',
    'aria-checked': checked,
    'aria-label': typeof label === 'string' ? label : undefined,
  } as const;

  if (readonly || disabled) {
    return (
      <Row align="center">
        <View
          {...state}
          accessible
          aria-disabled
          testID={testID ?? 'radio-container'}
          style={[styles.circleContainer, disabled && styles.circleDisabled]}
        >
          <View
            style={[
              styles.circleInner,
              checked && (disabled ? styles.checkedDisabled : styles.checked),
            ]}
          />
        </View>
        {drawnLabel}
      </Row>
    );
  }

  const press = () => onChange?.(checked, value);
  return (
    <Row align="center">
      <Touchable
        {...state}
        testID={testID ?? 'radio-button'}
        hitSlop={HIT_SLOP}
        style={styles.circleContainer}
        onPress={press}
      >
        <View style={[styles.circleInner, checked && styles.checked]} />
      </Touchable>
      <Touchable accessible={false} hitSlop={HIT_SLOP} style={styles.label} onPress={press}>
        {drawnLabel}
      </Touchable>
    </Row>
  );
}
