import { useQorla } from '@/perfect_store/state/useQorla';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { NativeNavigation } from '@/services/host/hostModules';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';

/** The back button of the Store Hub's header, which only iPhones show. */
export function StoreHubBackButton() {
  const isQorla = useQorla();
  return (
    <HeaderLeftIcon
      onPress={() => {
        sendStoreHubAnalyticsEvent(StoreHubAnalyticsEvent.CLICKED_BACK_BUTTON, isQorla);
        NativeNavigation.closeScreen();
      }}
    />
  );
}
