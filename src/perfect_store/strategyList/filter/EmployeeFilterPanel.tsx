import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { EmployeeRow } from '@/perfect_store/strategyList/SelectionRow';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface EmployeeFilterPanelProps {
  names: string[];
  selectedName?: string;
  onSelect: (name?: string) => void;
}

export function EmployeeFilterPanel({ names, selectedName, onSelect }: EmployeeFilterPanelProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <ScrollView style={[styles.pageBody, styles.rows]}>
      <EmployeeRow
        label={t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_ALL)}
        isSelected={selectedName === undefined}
        onPress={() => onSelect()}
      />
      {names.map((name) => (
        <EmployeeRow
          key={name}
          label={name}
          isSelected={name === selectedName}
          onPress={() => onSelect(name)}
        />
      ))}
    </ScrollView>
  );
}
