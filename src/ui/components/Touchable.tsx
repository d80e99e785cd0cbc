import { createContext, useContext } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { usePressLock } from '@/ui/components/buttons/usePressLock';
import { useTouchArea } from '@/ui/hooks/useTouchArea';
import { TOUCHABLE_ACTIVE_OPACITY, TOUCHABLE_DISABLED_OPACITY } from '@/ui/theme/StylesFactory';

/** A screen reader takes a control for one thing: controls inside it are none of their own. */
const IsWithinTouchable = createContext(false);

interface TouchableProps extends TouchableOpacityProps {
  /** Reacts to presses without dimming. */
  disableActiveOpacity?: boolean;
  /** Presses this soon after an accepted one are dropped; the second tap would open a screen twice. */
  debounceMs?: number;
}

/** A control, of which screen readers hear and which a finger hits. */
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
