import { Pressable, TouchableOpacity } from 'react-native';
import { HelpCircleIcon } from '@/ui/tokens/icons/lineIcons';

interface HelpButtonProps {
  label?: string;
  color?: string;
  /** Keeps the button from dimming while it is pressed. */
  isSteady?: boolean;
  onPress?: () => void;
}

/** The icon's colour in text fields, the same in every theme. */
const FIXED_COLOR = '#A4A7AE';

export function HelpButton({
  label = 'Help',
  color = FIXED_COLOR,
  isSteady = false,
  onPress,
}: HelpButtonProps) {
  const Target = isSteady ? Pressable : TouchableOpacity;
  return (
    <Target accessibilityRole="button" accessibilityLabel={label} hitSlop={8} onPress={onPress}>
      <HelpCircleIcon size={16} color={color} />
    </Target>
  );
}
