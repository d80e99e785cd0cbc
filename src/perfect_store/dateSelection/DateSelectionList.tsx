import { ScrollView } from 'react-native';
import { DateSelectionRow } from '@/perfect_store/dateSelection/DateSelectionRow';

interface DateSelectionListProps {
  selectedIndex: number;
  /** The texts of the periods; two periods may have the same text. */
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
