import { useWindowDimensions } from 'react-native';
import { Tab } from '@/ui/components/Tab/Tab';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

interface ScreenTabsProps {
  tabsCell: TabEntry[];
  onChange: (key: string) => void;
  /** The tab shown first; by default the first one. */
  initialTab?: TabEntry;
  withTabWidthSpacingHuge?: boolean;
}

/** Two tabs that share the width of the screen. */
export function ScreenTabs({
  tabsCell,
  onChange,
  initialTab = tabsCell[0],
  withTabWidthSpacingHuge = true,
}: ScreenTabsProps) {
  const { colors } = useTheme().theme;
  const { width } = useWindowDimensions();
  const spacing = withTabWidthSpacingHuge ? Spacing.HUGE : Spacing.LARGE;
  return (
    <Tab
      data={tabsCell}
      initialTab={initialTab.key}
      style={{
        container: { marginBottom: Spacing.MEDIUM, backgroundColor: colors.backgroundColor },
        tab: { width: width / 2 - spacing },
      }}
      onChange={onChange}
    />
  );
}
