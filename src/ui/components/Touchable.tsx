import { createContext, useContext } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { usePressLock } from '@/ui/components/buttons/usePressLock';
import { useTouchArea } from '@/ui/hooks/useTouchArea';
import { TOUCHABLE_ACTIVE_OPACITY, TOUCHABLE_DISABLED_OPACITY } from '@/ui/theme/StylesFactory';

/** Screen readers treat a control as one element, so controls inside it get no role. */
const IsWithinTouchable = createContext(false);

interface TouchableProps extends TouchableOpacityProps {
  /** Keeps the control from dimming while it is pressed. */
  disableActiveOpacity?: boolean;
  /** Ignores further presses for this time, so that a double tap doesn't open a screen twice. */
  debounceMs?: number;
}

/** A pressable control with a role for screen readers and a touch area as large as a finger. */
export function Touchable({
  disableActiveOpacity,
  debounceMs = 0,
  onPress,
  onLayout,
  activeOpacity,
  accessibilityRole,
  children,
  ...props
}: TouchableProps) {
  const isInner = useContext(IsWithinTouchable);
  const { hitSlop, fitFinger } = useTouchArea();
  const defaultRole = onPress ? 'button' : undefined;
  const passLock = usePressLock(debounceMs);
  const isSteady = props.disabled || disableActiveOpacity;

  return (
    <TouchableOpacity
      hitSlop={hitSlop}
      {...props}
      onPress={onPress && ((event) => passLock(() => onPress(event)))}
      accessibilityRole={isInner ? undefined : (accessibilityRole ?? defaultRole)}
      onLayout={(event) => {
        onLayout?.(event);
        fitFinger(event);
      }}
      activeOpacity={
        activeOpacity ?? (isSteady ? TOUCHABLE_DISABLED_OPACITY : TOUCHABLE_ACTIVE_OPACITY)
      }
    >
      <IsWithinTouchable value={true}>{children}</IsWithinTouchable>
    </TouchableOpacity>
  );
}
