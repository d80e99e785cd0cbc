import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { FilterOptionButton } from '@/perfect_store/components/FilterOptionButton';
import type { FilterOption } from '@/perfect_store/strategyList/filter/filterOptions';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface FilterSectionProps<Value> {
  title: string;
  options: FilterOption<Value>[];
  /** The chosen value, where only one can be chosen. */
  selectedValue?: Value;
  /** The chosen values, where several can be chosen. */
  selectedValues?: Value[];
  onSelect: (value: Value) => void;
}

export function FilterSection<Value extends number>({
  title,
  options,
  selectedValue,
  selectedValues,
  onSelect,
}: FilterSectionProps<Value>) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle}>{title}</Text>
      <View style={styles.options}>
        {options.map(({ value, label }) => (
          <FilterOptionButton
            key={value}
            text={t(label)}
            selected={selectedValues ? selectedValues.includes(value) : value === selectedValue}
            onPress={() => onSelect(value)}
          />
        ))}
      </View>
    </View>
  );
}
