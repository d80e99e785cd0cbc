import { useController, type Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { Styles } from '@/point_of_sale/storeHub/filter/filter.styles';
import { TeamFilter } from '@/point_of_sale/storeHub/filter/TeamFilter';
import type { StoreHubFilterForm } from '@/point_of_sale/storeHub/filter/useStoreHubFilterForm';
import type { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';
import { FilterGroup } from '@/ui/filter/FilterGroup';
import { useStyles } from '@/ui/theme/useStyles';

interface FiltersProps {
  isQorla?: boolean;
  formControl: Control<StoreHubFilterForm>;
  /** Runs at each press, also when the pressed option is chosen already. */
  onTeamCriteriaChange: (criteria: TeamFilterCriteria) => void;
  onShowAllRegional: (isShowingAll: boolean) => void;
}

export function Filters({
  isQorla = false,
  formControl: control,
  onTeamCriteriaChange,
  onShowAllRegional,
}: FiltersProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { field: team } = useController({ control, name: 'teamFilterCriteria' });
  const { field: regionals } = useController({ control, name: 'regionals' });
  return (
    <View testID="filters-container">
      {isQorla && (
        <TeamFilter
          criteria={team.value}
          onButtonPress={(criteria) => {
            onTeamCriteriaChange(criteria);
            team.onChange(criteria);
          }}
        />
      )}
      <FilterGroup
        title={withColon(t(Resources.POS_LIST_FILTER_POS_REGIONAL))}
        titleStyle={styles.title}
        showNotification={false}
        // Regions without a name are still loading, and an id alone would say nothing to the user.
        data={regionals.value.filter(({ title }) => title)}
        onChange={regionals.onChange}
        onShowAllOrLessTogglePress={onShowAllRegional}
      />
    </View>
  );
}
