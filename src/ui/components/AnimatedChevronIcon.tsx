import type { ColorValue } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIconRotation } from '@/ui/components/useIconRotation';
import { ChevronDown } from '@/ui/icons/IconsIndex';

interface AnimatedChevronIconProps {
  isOpen?: boolean;
  color?: ColorValue;
}

/** Points down to what can be opened, and up once it is open. */
export function AnimatedChevronIcon({ isOpen = false, color }: AnimatedChevronIconProps) {
  return (
    <Animated.View style={useIconRotation(isOpen)}>
      <ChevronDown width={34} height={24} color={color} />
    </Animated.View>
  );
}
