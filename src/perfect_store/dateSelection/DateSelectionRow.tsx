import { useTranslation } from 'react-i18next';
import { Text, TouchableOpacity, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/dateSelection/DateSelectionRow.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface DateSelectionRowProps {
  period: string;
  isSelected?: boolean;
  onPress?: () => void;
}

export function DateSelectionRow({ period, isSelected = false, onPress }: DateSelectionRowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <TouchableOpacity
      testID="date-selection-pressable"
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.2}
      style={[styles.row, isSelected && styles.selectedRow]}
      onPress={onPress}
    >
      <Text style={styles.period}>{period}</Text>
      {isSelected && (
        <>
          <View style={styles.dot} />
          <Text style={styles.selected}>{t(Resources.STORE_HUB_STRATEGY_DATE_SELECTED)}</Text>
        </>
      )}
    </TouchableOpacity>
  );
}
