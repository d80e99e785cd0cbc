import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';

interface CameraModalCloseButtonProps {
  testID: string;
  onPress: () => void;
}

export const CameraModalCloseButton = (props: CameraModalCloseButtonProps) => (
  <Touchable
    {...props}
    accessibilityRole="button"
    accessibilityLabel="Close modal"
    hitSlop={Spacing.SMALL}
    style={styles.button}
  >
    <Close width={20} height={24} color={Color.BLACK_800} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { ...ellipse(32), alignItems: 'center', justifyContent: 'center' },
});
