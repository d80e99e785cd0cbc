import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import {
  isStrategyDetailsTabOption,
  type StrategyDetailsTabOption,
  strategyOptionTabs,
} from '@/perfect_store/strategyDetails/strategyOptionTabs';
import { Tab } from '@/ui/components/Tab/Tab';
import { Spacing } from '@/ui/theme/Spacing';

interface StrategyDetailsTabsProps {
  onChange: (tab: StrategyDetailsTabOption) => void;
}

export function StrategyDetailsTabs({ onChange }: StrategyDetailsTabsProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const tabs = useMemo(
    () => strategyOptionTabs.map((tab) => ({ ...tab, title: t(tab.title) })),
    [t],
  );
  return (
    <Tab
      data={tabs}
      initialTab={tabs[0].key}
      style={{
        container: { marginBottom: Spacing.MEDIUM },
        tab: { width: width / 2 - Spacing.MEDIUM },
      }}
      onChange={(key) => isStrategyDetailsTabOption(key) && onChange(key)}
    />
  );
}
