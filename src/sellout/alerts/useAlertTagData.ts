import { useEffect, useMemo } from 'react';
import { createAlertTagsMap } from '@/sellout/alerts/createAlertTagsMap';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { usePosSurveyAlerts } from '@/sellout/api/selloutQueries';
import type { SelloutId } from '@/sellout/api/selloutRecords';

/** The alerts of the shop's products; the screen's alert state learns the whole list. */
export function useAlertTagData({ posId }: { posId?: SelloutId | null }) {
  const { productSurveys, setProductSurveys } = useContextProductAlert();
  const alerts = usePosSurveyAlerts({ posId }).state.data;

  // Opening the alert sheet empties the stored list, and the filter would vanish with it.
  useEffect(() => {
    if (alerts && alerts !== productSurveys) setProductSurveys(alerts);
  }, [alerts, productSurveys, setProductSurveys]);

  const data = useMemo(() => createAlertTagsMap(alerts ?? []), [alerts]);
  return { data };
}
