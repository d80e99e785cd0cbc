import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { useStyles } from '@/ui/theme/useStyles';

/** Says that every product of a group has scored, although the group itself has lost points. */
export function EmptyGroupConditionsText() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <Text style={styles.emptyGroup}>
      {`${t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_EMPTY_CONDITIONS_INFO)} `}
      <Text style={styles.semibold}>
        {t(Resources.PERFECT_STORE_PILLAR_PERFORMANCE_EMPTY_CONDITIONS_VIEW_ALL)}
      </Text>
    </Text>
  );
}
