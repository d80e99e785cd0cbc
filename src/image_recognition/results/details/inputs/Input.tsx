import type { ComponentProps } from 'react';
import { SafeTextInput } from '@/image_recognition/components/inputs/SafeTextInput';
import { InputBox, type InputMessages } from '@/image_recognition/results/details/inputs/InputBox';

interface InputProps
  extends
    InputMessages,
    Pick<
      ComponentProps<typeof SafeTextInput>,
      'ref' | 'testID' | 'aria-label' | 'placeholder' | 'onChangeText'
    > {
  value?: number | null;
  onBlur: () => void;
}

/** An input for whole numbers. */
export function Input({ readonly, errorText, warningText, value, onBlur, ...input }: InputProps) {
  return (
    <InputBox readonly={readonly} errorText={errorText} warningText={warningText} onBlur={onBlur}>
      {(box) => (
        <SafeTextInput {...input} {...box} keyboardType="numeric" value={value?.toString() ?? ''} />
      )}
    </InputBox>
  );
}
