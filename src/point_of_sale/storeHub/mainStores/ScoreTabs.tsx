import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ScreenTabs } from '@/point_of_sale/storeHub/mainStores/ScreenTabs';
import { EScoreTabs } from '@/point_of_sale/storeHub/storeHubEnums';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

interface ScoreTabsProps {
  initialTab?: TabEntry;
  onTabChange: (key: string) => void;
}

export function ScoreTabs({ initialTab, onTabChange }: ScoreTabsProps) {
  const { t } = useTranslation();
  const tabs = useMemo(
    () => [
      {
        key: EScoreTabs.CURRENTLY,
        index: 0,
        title: t(Resources.STORE_HUB_STRATEGY_TAB_CURRENT_LABEL),
      },
      {
        key: EScoreTabs.PROGRESS,
        index: 1,
        title: t(Resources.STORE_HUB_STRATEGY_TAB_PROGRESS_LABEL),
      },
    ],
    [t],
  );
  return (
    <ScreenTabs
      tabsCell={tabs}
      initialTab={initialTab}
      withTabWidthSpacingHuge={false}
      onChange={onTabChange}
    />
  );
}
