import { useWindowDimensions } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ScreenTabs } from '@/point_of_sale/home/ScreenTabs';
import { Tab } from '@/ui/components/Tab/Tab';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

interface POSTabProps {
  hasPanelsTab?: boolean;
  /** The tab whose content is shown, if there are two. */
  selectedTab?: string;
  onChange: (key: string) => void;
}

export function POSTab({
  hasPanelsTab = false,
  selectedTab = ScreenTabs.DASHBOARD,
  onChange,
}: POSTabProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { width } = useWindowDimensions();
  const panels = { key: ScreenTabs.DASHBOARD, title: t(Resources.POS_DETAILS_TAB_PANELS_TITLE) };
  const data = { key: ScreenTabs.POS_DATA, title: t(Resources.POS_DETAILS_TAB_POS_DATA_TITLE) };
  const tabs = hasPanelsTab ? [panels, data] : [data];

  return (
    <Tab
      data={tabs.map((tab, index) => ({ ...tab, index }))}
      initialTab={hasPanelsTab ? selectedTab : ScreenTabs.POS_DATA}
      gap={Spacing.EXTRA_SMALL}
      offset={hasPanelsTab ? Spacing.MEDIUM : Spacing.SMALL}
      style={{
        container: { backgroundColor: theme.colors.backgroundColor },
        tab: {
          width: hasPanelsTab
            ? width / 2 - (Spacing.MEDIUM + Spacing.EXTRA_SMALL / 2)
            : width - Spacing.MEDIUM,
        },
        disabledBorderBottomColor: Color.TRANSPARENT,
      }}
      onChange={onChange}
    />
  );
}
