import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { EmptyContent } from '@/point_of_sale/storeHub/states/EmptyContent';
import { Styles } from '@/point_of_sale/storeHub/states/states.styles';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { useDisplayEvent } from '@/point_of_sale/storeHub/useDisplayEvent';
import { useStyles } from '@/ui/theme/useStyles';

/** Tells that the strategy has no scores in the chosen period. */
export function DataNotFound({ hasQorlaFeatureEnabled }: { hasQorlaFeatureEnabled?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  useDisplayEvent(StoreHubAnalyticsEvent.DISPLAYED_NO_SCORE_VIEW, hasQorlaFeatureEnabled);
  return (
    <EmptyContent
      style={styles.topSpace}
      title={t(Resources.STORE_HUB_POS_NO_DATA_TITLE)}
      label={t(Resources.STORE_HUB_POS_NO_DATA_LABEL)}
    />
  );
}
