import { createContext, useContext, useState } from 'react';
import {
  TouchableOpacity,
  type Insets,
  type LayoutChangeEvent,
  type TouchableOpacityProps,
} from 'react-native';
import { usePressLock } from '@/ui/components/buttons/usePressLock';
import { TOUCHABLE_ACTIVE_OPACITY, TOUCHABLE_DISABLED_OPACITY } from '@/ui/theme/StylesFactory';

/** What a finger hits without aiming. */
const FINGER = 44;

/** A screen reader takes a control for one thing: controls inside it are none of their own. */
const IsWithinTouchable = createContext(false);

interface TouchableProps extends TouchableOpacityProps {
  /** Reacts to presses without dimming. */
  disableActiveOpacity?: boolean;
  /** Presses this soon after an accepted one are dropped; the second tap would open a screen twice. */
  debounceMs?: number;
}

/** A control; its touch area is as large as a finger, also where the drawing is smaller. */
export function Touchable({
  disableActiveOpacity,
  debounceMs = 0,
  onPress,
  onLayout,
  accessibilityRole,
  children,
  ...props
}: TouchableProps) {
  const isInner = useContext(IsWithinTouchable);
  const [hitSlop, setHitSlop] = useState<Insets>();
  const defaultRole = onPress ? 'button' : undefined;
  const passLock = usePressLock(debounceMs);
  const isSteady = props.disabled || disableActiveOpacity;

  const fitFinger = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    const horizontal = Math.max(0, (FINGER - width) / 2);
    const vertical = Math.max(0, (FINGER - height) / 2);
    if (horizontal === (hitSlop?.left ?? 0) && vertical === (hitSlop?.top ?? 0)) return;
    setHitSlop({ left: horizontal, right: horizontal, top: vertical, bottom: vertical });
  };
  return (
    <TouchableOpacity
      hitSlop={hitSlop}
      {...props}
      onPress={onPress && ((event) => passLock(() => onPress(event)))}
      accessibilityRole={isInner ? undefined : (accessibilityRole ?? defaultRole)}
      onLayout={fitFinger}
      activeOpacity={isSteady ? TOUCHABLE_DISABLED_OPACITY : TOUCHABLE_ACTIVE_OPACITY}
    >
      <IsWithinTouchable value={true}>{children}</IsWithinTouchable>
    </TouchableOpacity>
  );
}
