import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ScreenTabs } from '@/point_of_sale/storeHub/mainStores/ScreenTabs';
import { MainStoresTabs } from '@/point_of_sale/storeHub/storeHubEnums';

interface MainStoresTabSelectionProps {
  /** The tab whose stores are shown. */
  activeTab?: MainStoresTabs;
  onChange: (key: string) => void;
}

export function MainStoresTabSelection({ activeTab, onChange }: MainStoresTabSelectionProps) {
  const { t } = useTranslation();
  const tabs = useMemo(
    () => [
      { key: MainStoresTabs.RANKING, index: 0, title: t(Resources.STORE_HUB_RANKING) },
      { key: MainStoresTabs.FAVORITES, index: 1, title: t(Resources.STORE_HUB_FAVORITES) },
    ],
    [t],
  );
  return (
    <ScreenTabs
      tabsCell={tabs}
      initialTab={tabs.find(({ key }) => key === activeTab)}
      onChange={onChange}
    />
  );
}
