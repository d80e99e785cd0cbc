import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { NativeNavigation } from '@/services/host/hostModules';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useLatest } from '@/ui/hooks/useLatest';

interface BackOptions {
  /** Runs on every press, before anything else. */
  callback?: () => void;
  /** Lets the press only run the callback. */
  blockBackNavigation?: boolean;
  /** Goes back inside the module while there is a screen to go back to. */
  useRnStackFirst?: boolean;
  /** Leaves the whole host activity instead of the host's current screen. */
  leaveActivity?: boolean;
}

/** Handles Android's back button on the focused screen. Without options, it leaves to the host. */
export function useBackToNativeBackHandler(options: BackOptions = {}): void {
  const navigation = useNavigation();
  // The listener must be added only once: added again, it would come before those of open dialogs.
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
