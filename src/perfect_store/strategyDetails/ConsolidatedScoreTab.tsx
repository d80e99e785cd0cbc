import type { StrategyDetails } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import { PerformancePillarsCard } from '@/perfect_store/strategyDetails/score/PerformancePillarsCard';
import { StrategyRules } from '@/perfect_store/strategyDetails/StrategyRules';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ConsolidatedScoreTabProps extends Pick<StrategyDetails, 'strategyInfo'> {
  consolidatedScoreInfo: NonNullable<StrategyDetails['consolidatedScoreInfo']>;
  onNavigateToPillarPerformance: (pillarId: number) => void;
}

export const ConsolidatedScoreTab = ({
  strategyInfo,
  consolidatedScoreInfo: { title, score, pillars },
  onNavigateToPillarPerformance,
}: ConsolidatedScoreTabProps) => (
  <>
    <PerformancePillarsCard
      title={title}
      formatTitleAsDate={false}
      subtitle={strategyInfo.title}
      employeeName={strategyInfo.employeeName}
      score={score}
      pillars={pillars}
      emptyPillarsPlaceholder={<BodyText>Pilares não computados</BodyText>}
      isConsolidatedStrategy
      showLabelIfConsolidated={false}
      onPress={onNavigateToPillarPerformance}
    />
    <StrategyRules ranges={strategyInfo.standingsRange} current={score.status.label} />
  </>
);
