import { useTranslation } from 'react-i18next';
import { ScrollView, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { EmployeeSection } from '@/perfect_store/strategyList/filter/EmployeeSection';
import { FilterSection } from '@/perfect_store/strategyList/filter/FilterSection';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import {
  type BonusFilter,
  bonusOptions,
  type ScoreTypeFilter,
  scoreTypeOptions,
  type StatusFilter,
  statusOptions,
} from '@/perfect_store/strategyList/filter/filterOptions';
import type { FilterValues } from '@/perfect_store/strategyList/filter/FilterValues';
import { SheetCloseButton } from '@/ui/components/SheetCloseButton';
import { DefaultButton, PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { useStyles } from '@/ui/theme/useStyles';

interface FiltersPageProps {
  style?: StyleProp<ViewStyle>;
  draft: FilterValues;
  onClose: () => void;
  onStatusFilterChange: (status: StatusFilter) => void;
  onBonusFilterChange: (bonus: BonusFilter) => void;
  onScoreTypeFilterChange: (scoreType: ScoreTypeFilter) => void;
  onEmployeeButtonPress: () => void;
  onClear: () => void;
  onApply: () => void;
  showBonusFilter?: boolean;
  showEmployeeSection?: boolean;
}

export function FiltersPage({
  style,
  draft,
  onClose,
  onStatusFilterChange,
  onBonusFilterChange,
  onScoreTypeFilterChange,
  onEmployeeButtonPress,
  onClear,
  onApply,
  showBonusFilter = false,
  showEmployeeSection = true,
}: FiltersPageProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={[styles.page, style]}>
      <View style={styles.pageHeader}>
        <Text style={styles.pageTitle}>{t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTERS)}</Text>
        <SheetCloseButton onPress={onClose} />
      </View>
      <ScrollView style={styles.pageBody} contentContainerStyle={styles.sections}>
        <FilterSection
          title={t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_STATUS)}
          options={statusOptions}
          selectedValues={draft.statusFilter}
          onSelect={onStatusFilterChange}
        />
        {showBonusFilter && (
          <FilterSection
            title={t(Resources.PERFECT_STORE_BONUS)}
            options={bonusOptions}
            selectedValue={draft.bonusFilter}
            onSelect={onBonusFilterChange}
          />
        )}
        <FilterSection
          title={t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_TYPE)}
          options={scoreTypeOptions}
          selectedValue={draft.scoreTypeFilter}
          onSelect={onScoreTypeFilterChange}
        />
        {showEmployeeSection && (
          <EmployeeSection
            selectedEmployeeName={draft.employeeFilter}
            onPress={onEmployeeButtonPress}
          />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <View style={styles.footerButton}>
          <DefaultButton block onPress={onClear}>
            {t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_CLEAR)}
          </DefaultButton>
        </View>
        <View style={styles.footerButton}>
          <PrimaryButton block onPress={onApply}>
            {t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_APPLY)}
          </PrimaryButton>
        </View>
      </View>
    </View>
  );
}
