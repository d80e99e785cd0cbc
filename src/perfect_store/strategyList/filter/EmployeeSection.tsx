import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { Touchable } from '@/ui/components/Touchable';
import { Check, ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface EmployeeSectionProps {
  selectedEmployeeName?: string;
  onPress: () => void;
}

export function EmployeeSection({ selectedEmployeeName, onPress }: EmployeeSectionProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const isSelected = selectedEmployeeName !== undefined;
  const color = isSelected ? styles.employeeTextSelected.color : Color.BLACK_600;
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle}>
        {t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_EMPLOYEE)}
      </Text>
      <Touchable
        testID="employee-filter-button"
        accessibilityRole="button"
        style={[styles.employeeButton, isSelected && styles.employeeSelected]}
        onPress={onPress}
      >
        {isSelected && <Check width={14} height={11} color={color} />}
        <Text
          numberOfLines={1}
          style={[styles.employeeText, isSelected && styles.employeeTextSelected]}
        >
          {selectedEmployeeName ?? t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_ALL)}
        </Text>
        <ChevronRight width={20} height={20} color={color} />
      </Touchable>
    </View>
  );
}
