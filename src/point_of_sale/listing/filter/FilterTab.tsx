import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { tabGap } from '@/point_of_sale/listing/filter/tabs';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { Tab } from '@/ui/components/Tab/Tab';
import { VGap } from '@/ui/components/VGap';
import { Spacing } from '@/ui/theme/Spacing';

export function FilterTab() {
  const { t } = useTranslation();
  const { tabs, activeTab, onChangeTab } = usePOSListingFilter();
  const tabWidth = useWindowDimensions().width / 2 - Spacing.MEDIUM - tabGap;

  return (
    <>
      <VGap medium />
      <Tab
        data={tabs.map((tab) => ({ ...tab, title: t(tab.title) }))}
        gap={tabGap}
        style={{ tab: { width: tabWidth } }}
        initialTab={activeTab}
        onChange={onChangeTab}
      />
      <VGap medium />
    </>
  );
}
