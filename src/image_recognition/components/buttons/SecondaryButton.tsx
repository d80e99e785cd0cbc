import { StyleSheet } from 'react-native';
import { BaseButton, type VariantProps } from '@/image_recognition/components/buttons/BaseButton';
import { ButtonTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';

export const SecondaryButton = ({
  testID = ButtonTestIds.secondaryButton,
  textStyle,
  ...props
}: VariantProps) => (
  <BaseButton
    {...props}
    testID={{ touchable: testID, text: ButtonTestIds.secondaryButtonText }}
    style={{ ...styles, text: [styles.text, textStyle] }}
  />
);

const styles = StyleSheet.create({
  container: { borderColor: Color.SMOKE_WHITE, backgroundColor: Color.SMOKE_WHITE },
  text: { color: Color.GRAY_900 },
  disabled: { opacity: 0.5, borderColor: Color.GRAY_SOFT, backgroundColor: Color.GRAY_SOFT },
});
