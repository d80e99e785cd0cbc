import { useCallback, useEffect, useRef } from 'react';
import { isAndroid } from '@/platform/os';
import { callCheckIn } from '@/point_of_sale/home/checkIn/callCheckIn';
import type { CheckInStatus } from '@/point_of_sale/home/checkIn/CheckInStatus';
import { getCheckInStatusAndroidUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusAndroidUseCase';
import { getCheckInStatusIosUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusIosUseCase';
import { useCheckInCall } from '@/point_of_sale/home/checkIn/useCheckInCall';
import { useAccessProfile } from '@/point_of_sale/home/state/useAccessProfile';
import { useCheckInChange } from '@/point_of_sale/home/state/useCheckInChange';
import { useHostAnswer } from '@/services/host/useHostAnswer';
import { useNextTry } from '@/services/host/useNextTry';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { CheckIn } from '@/services/host/CheckIn';

const UNKNOWN: CheckInStatus = { kind: 'loading' };

/** The shop's current check-in status. A new `refreshKey` asks the host again. */
export function useCheckIn(posId: number, itineraryDateISO8601: string, refreshKey?: unknown) {
  const showJustifyAbsence = useAccessProfile(AccessProfileConfig.NOT_VISITED_JUSTIFICATION);
  const ask = useCallback(() => {
    const getStatus = isAndroid() ? getCheckInStatusAndroidUseCase : getCheckInStatusIosUseCase;
    return getStatus({ posId, itineraryDateISO8601, showJustifyAbsence });
  }, [posId, itineraryDateISO8601, showJustifyAbsence]);
  const {
    answer: checkInStatus = UNKNOWN,
    isLoading,
    hasFailed,
    isUpToDate,
    reload,
  } = useHostAnswer(ask, posId);

  useCheckInChange(reload);
  const callHost = useCheckInCall({ kind: checkInStatus.kind, isUpToDate, ask, reload });

  // Asks again after a failure, or the shop would remain without a check-in button, or with one
  // that is out of date.
  useNextTry(!isLoading && (hasFailed || checkInStatus.kind === 'loading'), reload);

  const loadedKey = useRef(refreshKey);
  useEffect(() => {
    if (loadedKey.current === refreshKey) return;
    loadedKey.current = refreshKey;
    reload();
  }, [refreshKey, reload]);

  // Each answer is a new object, so the check-out is repeated until the host no longer asks for it.
  useEffect(() => {
    if (checkInStatus.kind === 'anotherPosAutomaticCheckOutEnabled') {
      callCheckIn(() => CheckIn.automaticCheckout?.());
    }
  }, [checkInStatus]);

  return { checkInStatus, isLoading, callHost };
}
