import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { FilterOptionButton } from '@/perfect_store/components/FilterOptionButton';
import type { CriteriaFilter } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarFilterButtonRowProps {
  filter: CriteriaFilter;
  onFilterSelected: (filter: CriteriaFilter) => void;
}

const options = [
  { value: 'losses', label: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_FILTER_VIEW_LOSSES },
  { value: 'all', label: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_FILTER_VIEW_ALL },
] as const;

export function PillarFilterButtonRow({ filter, onFilterSelected }: PillarFilterButtonRowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.filters}>
      {options.map(({ value, label }) => (
        <FilterOptionButton
          key={value}
          text={t(label)}
          selected={value === filter}
          onPress={() => onFilterSelected(value)}
        />
      ))}
    </View>
  );
}
