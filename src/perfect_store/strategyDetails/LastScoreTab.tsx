import type { StrategyDetails } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import { PerformancePillarsCard } from '@/perfect_store/strategyDetails/score/PerformancePillarsCard';
import { ScoreHistoryCard } from '@/perfect_store/strategyDetails/score/ScoreHistoryCard';
import { StrategyRules } from '@/perfect_store/strategyDetails/StrategyRules';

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
