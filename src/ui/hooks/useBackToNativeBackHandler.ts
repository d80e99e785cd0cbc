import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { NativeNavigation } from '@/services/host/hostModules';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useLatest } from '@/ui/hooks/useLatest';

interface BackOptions {
  /** Runs first, on every press. */
  callback?: () => void;
  /** The press does nothing but run the callback. */
  blockBackNavigation?: boolean;
  /** Goes back inside the module while there is a screen to go back to. */
  useRnStackFirst?: boolean;
  /** Leaves the whole host activity instead of the host's current screen. */
  leaveActivity?: boolean;
}

/** Takes Android's back button while the screen has focus; by itself it leaves to the host. */
export function useBackToNativeBackHandler(options: BackOptions = {}): void {
  const navigation = useNavigation();
  // Adding the listener anew at each drawing would put it before those of the screen's dialogs.
  const latestOptions = useLatest(options);

  useFocusEffect(
    useCallback(
      () =>
        hardwareBack.observe(() => {
          const { callback, blockBackNavigation, useRnStackFirst, leaveActivity } =
            latestOptions.current;
          const leave = leaveActivity ? leaveToHost : () => NativeNavigation.leaveCurrentScreen();

          callback?.();
          if (blockBackNavigation) return true;
          if (useRnStackFirst) goBackOrLeave(navigation, leave);
          else leave();
          return true;
        }),
      [navigation, latestOptions],
    ),
  );
}
