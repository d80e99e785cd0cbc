import type { PosRankingItem } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { MainStoresList } from '@/point_of_sale/storeHub/mainStores/MainStoresList';
import { MainStoresTabs } from '@/point_of_sale/storeHub/storeHubEnums';

/** The ranked shops, in the server's order. */
export const MainStoresRankingList = ({ stores = [] }: { stores?: PosRankingItem[] }) => (
  <MainStoresList
    dividerTestID="main-store-section-divider"
    rows={stores.map(({ id, description, score, standingKey }) => ({
      posId: id,
      title: description,
      score,
      rowType: standingKey,
      selectedTab: MainStoresTabs.RANKING,
    }))}
  />
);
