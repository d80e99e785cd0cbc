import { useEffect, useMemo } from 'react';
import { createAlertTagsMap } from '@/sellout/alerts/createAlertTagsMap';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { usePosSurveyAlerts } from '@/sellout/api/selloutQueries';
import type { SelloutId } from '@/sellout/api/selloutRecords';

/** The alerts of the shop's products. The whole list also goes into the screen's alert state. */
export function useAlertTagData({ posId }: { posId?: SelloutId | null }) {
  const { productSurveys, setProductSurveys } = useContextProductAlert();
  const alerts = usePosSurveyAlerts({ posId }).state.data;

  // Opening the alert sheet empties this list, and without the list the filter is hidden.
  useEffect(() => {
    if (alerts && alerts !== productSurveys) setProductSurveys(alerts);
  }, [alerts, productSurveys, setProductSurveys]);

  const data = useMemo(() => createAlertTagsMap(alerts ?? []), [alerts]);
  return { data };
}
