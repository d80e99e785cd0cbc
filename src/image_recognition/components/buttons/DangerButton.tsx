import { StyleSheet } from 'react-native';
import { BaseButton, type VariantProps } from '@/image_recognition/components/buttons/BaseButton';
import { ButtonTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';

export const DangerButton = ({
  testID = ButtonTestIds.dangerButton,
  textStyle,
  ...props
}: VariantProps) => (
  <BaseButton
    {...props}
    testID={{ touchable: testID, text: ButtonTestIds.dangerButtonText }}
    style={{ ...styles, text: [styles.text, textStyle] }}
  />
);

const styles = StyleSheet.create({
  container: { borderColor: Color.RED_600, backgroundColor: Color.RED_600 },
  text: { color: Color.WHITE },
  disabled: { opacity: 0.5, color: Color.WHITE },
});
