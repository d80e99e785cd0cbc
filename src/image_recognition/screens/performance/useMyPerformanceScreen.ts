import { format } from 'date-fns/format';
import { useEffect, useState } from 'react';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { isEmpty } from '@/image_recognition/state/rules/isEmpty';
import type { Dashboard } from '@/image_recognition/survey/cloud/dashboard/DashData';
import { useFirebase } from '@/image_recognition/survey/cloud/useFirebase';
import { getPreviousWeekStartAndEnd } from '@/services/dates/weeks';
import { useAccessInfo } from '@/services/useAccessInfo';

/** The promoter's figures. Read only once per opening, because they change weekly. */
export function useMyPerformanceScreen() {
  const { accessInfo } = useAccessInfo();
  const { getDashData } = useFirebase();
  const { trackEvent } = useIRAnalytics();
  /** Undefined until the cloud has answered, null if that failed. */
  const [dashboard, setDashboard] = useState<Dashboard | null>();

  useEffect(() => trackEvent(MixPanelEvents.PERFORMANCE_OPEN, {}), [trackEvent]);

  const { client, username } = accessInfo ?? {};
  useEffect(() => {
    if (!client || !username) return;
    let isOpen = true;
    void getDashData(client, username).then((answer) => {
      if (isOpen) setDashboard(answer);
    });
    return () => {
      isOpen = false;
    };
  }, [client, getDashData, username]);

  const dashData = dashboard?.dashData ?? undefined;
  const historyData = dashboard?.historyData ?? undefined;
  const { startOfWeek, endOfWeek } = getPreviousWeekStartAndEnd();
  return {
    isLoading: Boolean(client && username) && dashboard === undefined,
    hasFailed: dashboard === null,
    dashData,
    historyData,
    isEmpty: isEmpty(dashData) || isEmpty(historyData),
    startOfWeek: toTexts(startOfWeek),
    endOfWeek: toTexts(endOfWeek),
  };
}

const toTexts = (date: Date) => ({
  day: format(date, 'dd'),
  month: format(date, 'MM'),
  year: format(date, 'yyyy'),
});
