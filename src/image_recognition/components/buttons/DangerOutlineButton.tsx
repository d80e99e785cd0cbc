import { StyleSheet } from 'react-native';
import { BaseButton, type VariantProps } from '@/image_recognition/components/buttons/BaseButton';
import { ButtonTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';

export const DangerOutlineButton = ({
  testID = ButtonTestIds.dangerOutlineButton,
  textStyle,
  ...props
}: VariantProps) => (
  <BaseButton
    {...props}
    testID={{ touchable: testID, text: ButtonTestIds.dangerOutlineButtonText }}
    style={{ ...styles, text: [styles.text, textStyle] }}
  />
);

const styles = StyleSheet.create({
  container: { borderColor: Color.RED_800, backgroundColor: Color.TRANSPARENT },
  text: { color: Color.RED_800 },
  disabled: { opacity: 0.5, borderColor: Color.RED_700, color: Color.RED_700 },
});
