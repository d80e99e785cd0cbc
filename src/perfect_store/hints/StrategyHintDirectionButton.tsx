import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { styles } from '@/perfect_store/hints/hints.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronLeft, ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface StrategyHintDirectionButtonProps {
  direction: 'left' | 'right';
  onPress: () => void;
  testID?: string;
}

export function StrategyHintDirectionButton({
  direction,
  onPress,
  testID,
}: StrategyHintDirectionButtonProps) {
  const { t } = useTranslation();
  const isLeft = direction === 'left';
  const Chevron = isLeft ? ChevronLeft : ChevronRight;
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={t(isLeft ? Resources.BACK : Resources.TUTORIAL_MODAL_NEXT)}
      hitSlop={Spacing.REGULAR}
      style={styles.direction}
      onPress={onPress}
    >
      <Chevron width={24} height={24} color={Color.GREEN_800} />
    </Touchable>
  );
}
