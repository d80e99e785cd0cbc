import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';
import {
  formatAmount,
  parseAmount,
  type AmountFormat,
} from '@/image_recognition/components/inputs/amountText';
import { Color } from '@/ui/theme/Color';

interface SafeCurrencyInputProps
  extends
    Omit<ComponentPropsWithRef<typeof TextInput>, 'value' | 'defaultValue' | 'onChangeText'>,
    Partial<AmountFormat> {
  /** The placeholder stands in for null and NaN. */
  value?: number | null;
  /** Shown while there is no `value` yet. */
  defaultValue?: number;
  /** Called with null when the field has been emptied. */
  onChangeValue?: (value: number | null) => void;
}

/**
 * A field for an amount of zero or more, with a transparent background unless `style` has another.
 */
export function SafeCurrencyInput({
  defaultValue,
  value = defaultValue,
  onChangeValue,
  prefix = '',
  suffix = '',
  delimiter = ',',
  separator = '.',
  precision = 2,
  style,
  ...props
}: SafeCurrencyInputProps) {
  const hasAmount = typeof value === 'number' && !Number.isNaN(value);
  const text = hasAmount
    ? formatAmount(value, { prefix, suffix, delimiter, separator, precision })
    : '';

  return (
    <TextInput
      keyboardType="numeric"
      {...props}
      value={text}
      style={[{ backgroundColor: Color.TRANSPARENT }, style]}
      onChangeText={(newText) => {
        const amount = parseAmount(newText, text, precision);
        if (amount !== (hasAmount ? value : null)) onChangeValue?.(amount);
      }}
    />
  );
}
