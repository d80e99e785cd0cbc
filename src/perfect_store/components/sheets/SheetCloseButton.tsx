import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export function SheetCloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID="close-button"
      accessibilityRole="button"
      accessibilityLabel={t(Resources.CANCEL)}
      hitSlop={Spacing.REGULAR}
      onPress={onPress}
    >
      <Close width={24} height={24} color={Color.BLACK_600} />
    </Touchable>
  );
}
