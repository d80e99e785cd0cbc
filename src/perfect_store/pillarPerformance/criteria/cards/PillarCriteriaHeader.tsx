import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { getLossColor } from '@/perfect_store/pillarPerformance/criteria/getLossColor';
import type { CriteriaModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { ScoreChipLabel } from '@/perfect_store/scores/ScoreChipLabel';
import { useStyles } from '@/ui/theme/useStyles';

export function PillarCriteriaHeader({ criteria }: { criteria: CriteriaModel }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const verdict = getVerdict(criteria);
  return (
    <View style={styles.cardHeader}>
      <View style={styles.cardText}>
        <Text style={styles.cardTitle}>{criteria.title}</Text>
        {verdict && <Text style={styles.verdict}>{t(verdict)}</Text>}
      </View>
      <View style={styles.chips}>
        <ScoreChipLabel color="info" value={criteria.achievedAndMaxScores} />
        <ScoreChipLabel color={getLossColor(criteria)} value={criteria.unachievedScore} />
      </View>
    </View>
  );
}

function getVerdict({ reported, reachedTarget }: CriteriaModel): string | undefined {
  if (!reported) {
    return Resources.PERFECT_STORE_PILLAR_PERFORMANCE_CRITERIA_UNREPORTED_TEXT_MESSAGE;
  }
  return reachedTarget ? Resources.PERFECT_STORE_PILLAR_PERFORMANCE_IDEAL_RULE_SCORE : undefined;
}
