import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight, EditPencilIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface CardItemIconProps {
  isEditable: boolean;
  /** Without its icon, the area still reacts to presses. */
  isVisible?: boolean;
  onPress: () => void;
}

const HIT_SLOP = Spacing.REGULAR;

export function CardItemIcon({ isEditable, isVisible = true, onPress }: CardItemIconProps) {
  const Icon = isEditable ? EditPencilIcon : ChevronRight;
  return (
    <Touchable
      testID="card-item-icon"
      // Screen readers use the whole card as the button.
      accessible={false}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={{ width: Spacing.LARGE, minHeight: Spacing.LARGE }}
    >
      {isVisible && <Icon width={24} height={24} color={Color.BLUE_500} />}
    </Touchable>
  );
}
