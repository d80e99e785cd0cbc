import type { ComponentProps } from 'react';
import { SafeCurrencyInput } from '@/image_recognition/components/inputs/SafeCurrencyInput';
import { InputBox, type InputMessages } from '@/image_recognition/results/details/inputs/InputBox';
import { useLocale } from '@/image_recognition/results/details/values/useLocale';

interface DecimalInputProps
  extends
    InputMessages,
    Pick<
      ComponentProps<typeof SafeCurrencyInput>,
      'ref' | 'testID' | 'aria-label' | 'value' | 'placeholder' | 'prefix' | 'suffix' | 'autoFocus'
    > {
  onBlur: () => void;
  /** Null when the box was emptied. */
  onChangeValue: (value: number | null) => void;
}

/** Takes a number with two decimals, written as the promoter writes it. */
export function DecimalInput({
  readonly,
  errorText,
  warningText,
  aside,
  onBlur,
  ...input
}: DecimalInputProps) {
  const { decimalSeparator, groupingSeparator } = useLocale().numberFormatSettings;
  return (
    <InputBox {...{ readonly, errorText, warningText, aside, onBlur }}>
      {(box) => (
        <SafeCurrencyInput
          {...input}
          {...box}
          separator={decimalSeparator}
          delimiter={groupingSeparator}
        />
      )}
    </InputBox>
  );
}
