import { StyleSheet } from 'react-native';
import { BaseButton, type VariantProps } from '@/image_recognition/components/buttons/BaseButton';
import { ButtonTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';

export const PrimaryButton = ({
  testID = ButtonTestIds.primaryButton,
  textStyle,
  ...props
}: VariantProps) => (
  <BaseButton
    {...props}
    testID={{ touchable: testID, text: ButtonTestIds.primaryButtonText }}
    style={{ ...styles, text: [styles.text, textStyle] }}
  />
);

const styles = StyleSheet.create({
  container: { borderColor: Color.BLACK, backgroundColor: Color.BLACK },
  text: { color: Color.WHITE },
  disabled: { borderColor: Color.GRAY_600, backgroundColor: Color.GRAY_600 },
});
