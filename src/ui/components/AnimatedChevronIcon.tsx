import type { ColorValue } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIconRotation } from '@/ui/components/useIconRotation';
import { ChevronDown } from '@/ui/icons/IconsIndex';

interface AnimatedChevronIconProps {
  isOpen?: boolean;
  color?: ColorValue;
}

/** A chevron that points down while something is closed, and up while it is open. */
export function AnimatedChevronIcon({ isOpen = false, color }: AnimatedChevronIconProps) {
  return (
    <Animated.View style={useIconRotation(isOpen)}>
      <ChevronDown width={34} height={24} color={color} />
    </Animated.View>
  );
}
