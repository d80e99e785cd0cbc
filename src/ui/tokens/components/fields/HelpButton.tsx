import { Pressable, TouchableOpacity } from 'react-native';
import { HelpCircleIcon } from '@/ui/tokens/icons/lineIcons';

interface HelpButtonProps {
  label?: string;
  color?: string;
  /** Answers a press without dimming. */
  isSteady?: boolean;
  onPress?: () => void;
}

/** Text fields draw it so in every theme. */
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
