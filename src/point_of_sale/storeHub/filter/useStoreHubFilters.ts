import { useCallback, useEffect } from 'react';
import { useQorla } from '@/perfect_store/state/useQorla';
import { useRegionalsApi } from '@/point_of_sale/storeHub/api/storeHubQueries';
import { StoreHubFilterAnalyticsEvent } from '@/point_of_sale/storeHub/filter/StoreHubFilterAnalyticsEvent';
import { useStoreHubFilterForm } from '@/point_of_sale/storeHub/filter/useStoreHubFilterForm';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';
import { useStoreHubParams } from '@/point_of_sale/storeHub/useStoreHubParams';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';
import { useAccessInfo } from '@/services/useAccessInfo';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

export function useStoreHubFilters() {
  const navigation = useStackNavigation();
  const params = useStoreHubParams();
  const isQorla = useQorla();
  const { accessInfo } = useAccessInfo();
  const { result } = useRegionalsApi({
    projectId: accessInfo?.environmentId,
    employeeId: accessInfo?.employeeId,
  });
  const { control, setAvailableRegionals, clearAllValues, getAllValues } = useStoreHubFilterForm({
    initialTeamFilterCriteria: params.teamFilterCriteria,
    initialRegionals: params.regionals,
  });

  // When the regions are loaded again, the user's choices stay.
  useEffect(() => {
    if (result.state !== ScreenStates.DATA && result.state !== ScreenStates.EMPTY) return;
    setAvailableRegionals(result.data ?? [], getAllValues().regionals);
  }, [result, setAvailableRegionals, getAllValues]);

  const onClear = useCallback(() => {
    sendStoreHubFilterAnalyticsEvent(StoreHubFilterAnalyticsEvent.CLICKED_CLEAR_BUTTON, isQorla);
    clearAllValues();
  }, [isQorla, clearAllValues]);

  const onSubmit = () => {
    sendStoreHubFilterAnalyticsEvent(
      StoreHubFilterAnalyticsEvent.CLICKED_VIEW_RESULTS_BUTTON,
      isQorla,
    );
    const { teamFilterCriteria, regionals } = getAllValues();
    navigation.popTo(NavigationRoutes.STORE_HUB, {
      teamFilterCriteria: isQorla ? teamFilterCriteria : undefined,
      regionals,
    });
  };

  return {
    isQorla,
    formControl: control,
    onClear,
    onSubmit,
    onTeamCriteriaChange: (criteria: TeamFilterCriteria) =>
      sendStoreHubFilterAnalyticsEvent(
        criteria === TeamFilterCriteria.ALL_TEAMS
          ? StoreHubFilterAnalyticsEvent.CLICKED_VIEW_VIEW_ALL_TEAMS
          : StoreHubFilterAnalyticsEvent.CLICKED_VIEW_VIEW_MY_TEAM,
        isQorla,
      ),
    onShowAllRegional: (isShowingAll: boolean) =>
      sendStoreHubFilterAnalyticsEvent(
        isShowingAll
          ? StoreHubFilterAnalyticsEvent.CLICKED_VIEW_ALL_BUTTON
          : StoreHubFilterAnalyticsEvent.CLICKED_VIEW_LESS_BUTTON,
        isQorla,
      ),
  };
}

const sendStoreHubFilterAnalyticsEvent: (
  event: StoreHubFilterAnalyticsEvent,
  hasQorlaFeatureEnabled?: boolean,
) => void = sendStoreHubAnalyticsEvent;
