import { useEffect, useRef } from 'react';
import { limitTime } from '@/platform/limitTime';
import { isAndroid } from '@/platform/os';
import { callCheckIn } from '@/point_of_sale/home/checkIn/callCheckIn';
import type { CheckInStatus } from '@/point_of_sale/home/checkIn/CheckInStatus';
import { createSignal } from '@/services/createSignal';
import { closingRequests } from '@/services/host/closingScreen';
import { NativeEventType } from '@/services/host/NativeEventType';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';
import { useEvent } from '@/ui/hooks/useEvent';

const LIMIT_MS = 30_000;

/** The press that the host is at work on. Outlives the shop's page, which the user may open anew. */
const pendingPress = createSignal<object | undefined>(undefined);
const end = () => pendingPress.set(undefined);
/** Ends this press, unless another one has taken its place. */
const endPress = (press: object | undefined) => {
  if (pendingPress.get() === press) end();
};

/**
 * On Android, a form of the host can leave its call without an end. An iPhone's own question for
 * the location reports a return, too, and then the host is still at work.
 */
const endAfterReturn = () => {
  if (isAndroid()) end();
};

interface ShownStatus {
  kind: CheckInStatus['kind'];
  isUpToDate: () => boolean;
  ask: () => Promise<CheckInStatus>;
  reload: () => void;
}

/**
 * Answers a function that begins or ends a visit. While the host is at work on one press, further
 * ones are ignored: they would undo the first. If the button on show may be out of date, the host is
 * first asked for the status, and called only if the button was right.
 */
export function useCheckInCall({ kind, isUpToDate, ask, reload }: ShownStatus) {
  const waitingPress = useRef<object>(undefined);

  useEvent(NativeEventType.CHECK_IN_EVENT, end);
  useNativeFocusEffect(endAfterReturn);
  useEffect(
    () =>
      pendingPress.subscribe((press) => {
        if (!press) reload();
      }),
    [reload],
  );
  // A press that still waits for the status ends with its button. Otherwise the host could begin a
  // visit in a shop that the user has left. Android removes a closed screen only seconds later.
  useEffect(() => {
    const endWaiting = () => endPress(waitingPress.current);
    const unsubscribe = closingRequests.subscribe(endWaiting);
    return () => {
      unsubscribe();
      endWaiting();
    };
  }, [kind]);

  return (call: () => Promise<void> | undefined) => {
    if (pendingPress.get()) return;
    const press = {};
    pendingPress.set(press);
    const callHost = async () => {
      if (!isUpToDate()) {
        waitingPress.current = press;
        const status = await ask();
        if (pendingPress.get() !== press || status.kind !== kind) return;
        waitingPress.current = undefined;
      }
      await callCheckIn(call);
    };
    const endOwn = () => endPress(press);
    limitTime(LIMIT_MS, callHost).then(endOwn, endOwn);
  };
}
