import { Text } from 'react-native';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface SelectionRowProps {
  testID?: string;
  label: string;
  isSelected?: boolean;
  onPress: () => void;
}

function SelectionRow({ testID, label, isSelected = false, onPress }: SelectionRowProps) {
  const styles = useStyles(Styles);
  return (
    <Touchable
      testID={testID}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      style={[styles.row, isSelected && styles.rowSelected]}
      onPress={onPress}
    >
      <Text style={[styles.rowText, isSelected && styles.rowTextSelected]}>{label}</Text>
    </Touchable>
  );
}

export const SortSelectionRow = (props: Omit<SelectionRowProps, 'testID'>) => (
  <SelectionRow {...props} testID="sort-selection-pressable" />
);

export const EmployeeRow = (props: Omit<SelectionRowProps, 'testID'>) => (
  <SelectionRow {...props} testID="employee-row" />
);
