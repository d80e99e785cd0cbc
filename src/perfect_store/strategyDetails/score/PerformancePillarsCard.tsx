import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { BonusScoreArea } from '@/perfect_store/scores/BonusScoreArea';
import { PerfectStoreDateHeader } from '@/perfect_store/scores/PerfectStoreDateHeader';
import { PerfectStoreStatusIcon } from '@/perfect_store/scores/PerfectStoreStatusIcon';
import type { RatedScore, ScoreBreakdown } from '@/perfect_store/scores/StrategyScore';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';
import { PerformancePillarsGroup } from '@/perfect_store/strategyDetails/score/PerformancePillarsGroup';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { StrategyScoreInfo } from '@/perfect_store/strategyDetails/score/StrategyScoreInfo';
import { Card } from '@/ui/components/cards/Card';
import { CardBody } from '@/ui/components/cards/CardParts';
import { VGap } from '@/ui/components/VGap';
import { WorkspacePremium } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface PerformancePillarsCardProps {
  /** The score's date, or the title of its consolidation. */
  title: string;
  pillars: StrategyPillar[];
  onPress?: (pillarId: number) => void;
  /** The strategy's name. */
  subtitle?: string;
  /** The strategy's score, shown only together with its pillars. */
  score?: RatedScore & { breakdown?: ScoreBreakdown };
  emptyPillarsPlaceholder?: ReactNode;
  formatTitleAsDate?: boolean;
  isConsolidatedStrategy?: boolean;
  employeeName?: string;
  showScore?: boolean;
  showLabelIfConsolidated?: boolean;
  bonus?: boolean;
}

export function PerformancePillarsCard({
  title,
  pillars,
  onPress,
  subtitle,
  score,
  emptyPillarsPlaceholder,
  formatTitleAsDate = true,
  isConsolidatedStrategy = false,
  employeeName,
  showScore = true,
  showLabelIfConsolidated = true,
  bonus = false,
}: PerformancePillarsCardProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const hasPillars = pillars.length > 0;
  const shownScore = showScore && hasPillars ? score : undefined;
  const bonusScore = bonus ? score : undefined;

  return (
    <Card>
      {!!subtitle && (
        <View testID="performance-pillars-card-header" style={styles.pillarsHeader}>
          <View style={styles.pillarsDate}>
            <PerfectStoreDateHeader
              title={title}
              employeeName={employeeName}
              formatTitleAsDate={formatTitleAsDate}
              consolidationEnabled={isConsolidatedStrategy}
              hasBonus={!!bonusScore}
            />
          </View>
          {isConsolidatedStrategy && shownScore && showLabelIfConsolidated && (
            <Text
              testID="performance-pillars-card-consolidated-label"
              style={styles.consolidatedLabel}
            >
              {t(Resources.CONSOLIDATED_STRATEGY_LABEL)}
            </Text>
          )}
        </View>
      )}
      <CardBody>
        <View style={styles.strategyRow}>
          <View style={styles.strategyName}>
            {bonusScore && (
              <WorkspacePremium
                testID="performance-pillars-card-bonus-icon"
                width={24}
                height={24}
                color={Color.BLACK_400}
              />
            )}
            <Text style={styles.heading}>{subtitle}</Text>
          </View>
          {shownScore && (
            <PerfectStoreStatusIcon statusColor={shownScore.status.color} width={54} height={54} />
          )}
        </View>
        {shownScore && <StrategyScoreInfo score={shownScore} />}
        {bonusScore && (
          <BonusScoreArea score={bonusScore} showBackground style={styles.bonusArea} />
        )}
        {hasPillars ? (
          <>
            {bonusScore ? <View style={[styles.divider, styles.bonusDivider]} /> : <VGap medium />}
            <PerformancePillarsGroup data={pillars} onPillarPress={onPress} />
          </>
        ) : (
          emptyPillarsPlaceholder
        )}
      </CardBody>
    </Card>
  );
}
