import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { TOUCHABLE_ACTIVE_OPACITY, TOUCHABLE_DISABLED_OPACITY } from '@/ui/theme/StylesFactory';

interface TouchableProps extends TouchableOpacityProps {
  /** Reacts to presses without dimming. */
  disableActiveOpacity?: boolean;
}

export function Touchable({ disableActiveOpacity, ...props }: TouchableProps) {
  const isSteady = props.disabled || disableActiveOpacity;
  return (
    <TouchableOpacity
      {...props}
      activeOpacity={isSteady ? TOUCHABLE_DISABLED_OPACITY : TOUCHABLE_ACTIVE_OPACITY}
    />
  );
}
