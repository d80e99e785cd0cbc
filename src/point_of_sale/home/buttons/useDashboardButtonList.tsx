import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Resources } from '@/i18n/Resources';
import { PointOfSaleMixPanelEvents } from '@/point_of_sale/home/analytics/PointOfSaleMixPanelEvents';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useDashboardButtons } from '@/point_of_sale/home/buttons/useDashboardButtons';
import { callCheckIn } from '@/point_of_sale/home/checkIn/callCheckIn';
import type { POSData } from '@/point_of_sale/home/state/POSData';
import { CheckIn } from '@/services/host/CheckIn';
import { NativeNavigation } from '@/services/host/hostModules';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { trackEvent } from '@/services/trackEvent';
import type { IconProps } from '@/ui/icons/IconProps';
import { Handshake, InfoCircle, Library, Orders, Search, Tag } from '@/ui/icons/IconsIndex';

interface DashboardButtonEntry {
  title: string;
  icon: ReactElement<IconProps>;
  isShown: boolean;
  event?: PointOfSaleMixPanelEvents;
  open: () => void;
}

/** The buttons of a shop's home, without those whose screen the host lacks. */
export function useDashboardButtonList(posId: number, posData: POSData): DashboardButtonEntry[] {
  const navigation = useNavigation();
  const active = useDashboardButtons();

  return [
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_LIBRARY,
      icon: <Library />,
      isShown: active.isLibraryActive,
      event: PointOfSaleMixPanelEvents.PRESS_LIBRARY,
      open: () => NativeNavigation.navigateToLibrary(posId),
    },
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_HISTORY,
      icon: <Search />,
      isShown: active.isTaskHistoryActive,
      event: PointOfSaleMixPanelEvents.PRESS_SURVEY_HISTORY,
      open: () => NativeNavigation.navigateToSurveyHistory(posId, posData.companyName ?? ''),
    },
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_ASSORTMENT,
      icon: <Tag />,
      isShown:
        active.isAssortmentActive && Boolean(NativeNavigation.navigateToAssortmentInformation),
      event: PointOfSaleMixPanelEvents.PRESS_SEE_ASSORTMENT,
      open: () => NativeNavigation.navigateToAssortmentInformation?.(posId),
    },
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_PRODUCTS,
      icon: <Tag />,
      isShown: active.isProductsActive,
      open: () => {
        trackEvent(SelloutLogEvents.OPEN_PRODUCTS_WIDGET, {});
        navigation.navigate(NavigationRoutes.SELLOUT_NAVIGATOR, {
          screen: NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN,
          params: { posId },
        });
      },
    },
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_LAST_VISIT,
      icon: <InfoCircle />,
      isShown: active.isLastVisitActive,
      event: PointOfSaleMixPanelEvents.PRESS_LAST_VISIT,
      open: () => navigation.navigate(NavigationRoutes.LAST_VISIT_INFORMATION, { posId }),
    },
    {
      title: Resources.POS_DETAILS_DASHBOARD_TITLE_ORDERS,
      icon: <Orders />,
      isShown: active.isOneLoginActive && Boolean(CheckIn.startOneClick),
      event: PointOfSaleMixPanelEvents.PRESS_ORDERS,
      open: () => void callCheckIn(() => CheckIn.startOneClick?.()),
    },
    {
      title: Resources.COMMERCIAL_AGREEMENTS_TITLE,
      icon: <Handshake />,
      isShown: active.isAgreementsActive,
      event: PointOfSaleMixPanelEvents.PRESS_COMMERCIAL_AGREEMENTS,
      open: () => navigation.navigate(NavigationRoutes.AGREEMENTS_NAVIGATOR),
    },
  ].filter(({ isShown }) => isShown);
}
