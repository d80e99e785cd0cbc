import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface SheetCloseButtonProps {
  onPress: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function SheetCloseButton({
  onPress,
  color = Color.BLACK_600,
  style,
  testID = 'close-button',
}: SheetCloseButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={t(Resources.CANCEL)}
      hitSlop={Spacing.REGULAR}
      style={style}
      onPress={onPress}
    >
      <Close width={24} height={24} color={color} />
    </Touchable>
  );
}
