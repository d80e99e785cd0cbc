import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { EmptyContent } from '@/point_of_sale/storeHub/states/EmptyContent';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { useDisplayEvent } from '@/point_of_sale/storeHub/useDisplayEvent';

export function StrategyNotFound({ hasQorlaFeatureEnabled }: { hasQorlaFeatureEnabled?: boolean }) {
  const { t } = useTranslation();
  useDisplayEvent(
    StoreHubAnalyticsEvent.DISPLAYED_NO_ACTIVE_STRATEGIES_VIEW,
    hasQorlaFeatureEnabled,
  );
  return (
    <EmptyContent
      title={t(Resources.STORE_HUB_STRATEGY_NOT_FOUND_TITLE)}
      label={t(Resources.STORE_HUB_STRATEGY_NOT_FOUND_LABEL)}
    />
  );
}
