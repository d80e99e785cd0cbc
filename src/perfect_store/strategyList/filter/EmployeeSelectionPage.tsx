import { useTranslation } from 'react-i18next';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { EmployeeFilterPanel } from '@/perfect_store/strategyList/filter/EmployeeFilterPanel';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronLeft } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface EmployeeSelectionPageProps {
  style?: StyleProp<ViewStyle>;
  selectedName?: string;
  availableEmployeeNames?: string[];
  onBackPress: () => void;
  /** Called without a name when all employees are chosen. */
  onSelectName: (name?: string) => void;
}

export function EmployeeSelectionPage({
  style,
  selectedName,
  availableEmployeeNames = [],
  onBackPress,
  onSelectName,
}: EmployeeSelectionPageProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={style}>
      <View style={styles.pageHeader}>
        <Touchable
          testID="employee-selection-back"
          accessibilityRole="button"
          accessibilityLabel={t(Resources.BACK)}
          hitSlop={Spacing.REGULAR}
          onPress={onBackPress}
        >
          <ChevronLeft width={24} height={24} color={Color.BLACK_600} />
        </Touchable>
        <Text style={styles.pageTitle}>
          {t(Resources.PERFECT_STORE_STRATEGY_LIST_SELECT_EMPLOYEE)}
        </Text>
      </View>
      <EmployeeFilterPanel
        names={availableEmployeeNames}
        selectedName={selectedName}
        onSelect={onSelectName}
      />
    </View>
  );
}
