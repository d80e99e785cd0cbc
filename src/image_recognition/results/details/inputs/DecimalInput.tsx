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
  /** Called with null when the field is empty. */
  onChangeValue: (value: number | null) => void;
}

/** An input for numbers with two decimals, in the format of the promoter's language. */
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
    <InputBox
      readonly={readonly}
      errorText={errorText}
      warningText={warningText}
      aside={aside}
      onBlur={onBlur}
    >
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
