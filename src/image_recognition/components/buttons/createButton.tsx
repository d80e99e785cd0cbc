import type { StyleProp, TextStyle } from 'react-native';
import {
  BaseButton,
  type BaseButtonProps,
} from '@/image_recognition/components/buttons/BaseButton';
import { ButtonTestIds } from '@/image_recognition/components/testIds';

interface ButtonProps extends Pick<BaseButtonProps, 'children' | 'disabled' | 'onPress'> {
  testID?: string;
  /** Added to the label's own style. */
  textStyle?: StyleProp<TextStyle>;
}

/** Creates one of the button variants of image recognition. */
export const createButton = (
  name: 'primary' | 'secondary' | 'danger' | 'dangerOutline',
  styles: BaseButtonProps['style'],
) =>
  function Button({ testID = ButtonTestIds[`${name}Button`], textStyle, ...props }: ButtonProps) {
    return (
      <BaseButton
        {...props}
        testID={{ touchable: testID, text: ButtonTestIds[`${name}ButtonText`] }}
        style={{ ...styles, text: [styles.text, textStyle] }}
      />
    );
  };
