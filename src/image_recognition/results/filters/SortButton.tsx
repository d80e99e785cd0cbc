import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { SortIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface SortButtonProps {
  onPress: () => void;
  disabled?: boolean;
}

export function SortButton({ onPress, disabled = false }: SortButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID="result-sort-button"
      accessibilityRole="button"
      accessibilityLabel={t(Resources.RI_BOTTOMSHEET_SORTED_BY)}
      disabled={disabled}
      hitSlop={Spacing.REGULAR}
      onPress={onPress}
    >
      <SortIcon width={24} height={24} color={disabled ? Color.BLACK_200 : Color.BLUE_500} />
    </Touchable>
  );
}
