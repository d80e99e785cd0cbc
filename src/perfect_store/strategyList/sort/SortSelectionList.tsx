import { useTranslation } from 'react-i18next';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { SortSelectionRow } from '@/perfect_store/strategyList/SelectionRow';
import { type SortOption, sortOptions } from '@/perfect_store/strategyList/sort/sortOptions';

interface SortSelectionListProps {
  style?: StyleProp<ViewStyle>;
  selectedOption: SortOption;
  onOptionPress: (option: SortOption) => void;
}

export function SortSelectionList({
  style,
  selectedOption,
  onOptionPress,
}: SortSelectionListProps) {
  const { t } = useTranslation();
  return (
    <ScrollView alwaysBounceVertical={false} style={style}>
      {sortOptions.map(({ value, label }) => (
        <SortSelectionRow
          key={value}
          label={t(label)}
          isSelected={value === selectedOption}
          onPress={() => onOptionPress(value)}
        />
      ))}
    </ScrollView>
  );
}
