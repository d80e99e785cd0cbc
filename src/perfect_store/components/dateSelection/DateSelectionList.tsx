import { ScrollView } from 'react-native';
import { DateSelectionRow } from '@/perfect_store/components/dateSelection/DateSelectionRow';

interface DateSelectionListProps {
  selectedIndex: number;
  /** As they are shown; two of them may read the same. */
  periods: string[];
  onPeriodPress?: (index: number) => void;
}

export const DateSelectionList = ({
  selectedIndex,
  periods,
  onPeriodPress,
}: DateSelectionListProps) => (
  <ScrollView>
    {periods.map((period, index) => (
      <DateSelectionRow
        key={index}
        period={period}
        isSelected={index === selectedIndex}
        onPress={() => onPeriodPress?.(index)}
      />
    ))}
  </ScrollView>
);
