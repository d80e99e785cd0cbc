import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';
import { SafeInputTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';

/** A text field with a transparent background unless `style` has another. */
export function SafeTextInput({ style, ...props }: ComponentPropsWithRef<typeof TextInput>) {
  return (
    <TextInput
      testID={SafeInputTestIds.input}
      {...props}
      style={[{ backgroundColor: Color.TRANSPARENT }, style]}
    />
  );
}
