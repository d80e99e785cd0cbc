import { PerformancePillarsCard } from '@/perfect_store/components/strategyScore/PerformancePillarsCard';
import { ScoreHistoryCard } from '@/perfect_store/components/strategyScore/ScoreHistoryCard';
import { StrategyRules } from '@/perfect_store/screens/strategyDetails/StrategyRules';
import type { StrategyDetails } from '@/perfect_store/state/strategyDetails/StrategyDetails';

interface LastScoreTabProps extends Pick<StrategyDetails, 'strategyInfo' | 'lastScoreInfo'> {
  employeeName?: string;
  onNavigateToPillarPerformance: (pillarId: number) => void;
  onNavigateToScoreHistory: () => void;
}

export const LastScoreTab = ({
  strategyInfo,
  lastScoreInfo: { date, score, pillars, bonus },
  employeeName,
  onNavigateToPillarPerformance,
  onNavigateToScoreHistory,
}: LastScoreTabProps) => (
  <>
    <PerformancePillarsCard
      title={date}
      subtitle={strategyInfo.title}
      employeeName={employeeName}
      score={score}
      pillars={pillars}
      bonus={bonus}
      onPress={onNavigateToPillarPerformance}
    />
    <ScoreHistoryCard onPress={onNavigateToScoreHistory} />
    <StrategyRules ranges={strategyInfo.standingsRange} current={score.status.label} />
  </>
);
