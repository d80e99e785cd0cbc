import { QueryClientProvider } from '@tanstack/react-query';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import {
  BonusScoreArea,
  GoalAchieved,
  LabeledScore,
  PerfectStoreConsolidatedTooltip,
  PerfectStoreDateHeader,
  PerfectStoreDateText,
  PerfectStoreStatusIcon,
  PillarScoreCard,
  PointAchievedFraction,
  ScoreBreakdownInfo,
  ScoreChipLabel,
  ScoreLabel,
  SeeAllButton,
  StrategyCard,
} from '@/perfect_store/lists/PerfectStoreComponentsIndex';
import { PerformancePillarsCard, ScoreRulesCard } from '@/perfect_store/lists/StrategyScoreIndex';
import { getDefaultStandingRanges } from '@/perfect_store/scores/standingRanges';
import { parseScoreListDtoToStrategyList } from '@/perfect_store/strategies/parseScoreListDtoToStrategyList';
import { queryClient } from '@/services/queryClient';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';
import { createScoreList } from '../data/perfectStore/createScoreList';
import { standings } from '../data/perfectStore/strategies';
import { Sample, sideBySide } from './Sample';
import { Section } from './Section';

const strategies = parseScoreListDtoToStrategyList(scoreListDto.parse(createScoreList(7, 34)));
const [withBonus, consolidated] = strategies;
const { score } = withBonus;
const formula = {
  type: 'AVERAGE OF THE DAYS',
  tip: 'The score is the average of all days of the period.',
};

const ranges = getDefaultStandingRanges();
const pillar = { id: 1, label: 'Availability', score };

export function PerfectStore() {
  return (
    <Section title="Perfect Store">
      <Sample name="StrategyCard">
        <QueryClientProvider client={queryClient}>
          <StrategyCard strategy={withBonus} onPress={() => {}} />
        </QueryClientProvider>
        <StrategyCard strategy={consolidated} isInsideNativeScreen onPress={() => {}} />
      </Sample>
      <Sample name="Scores" style={{ gap: Spacing.MEDIUM }}>
        <GoalAchieved percentage={score.percent} />
        <PointAchievedFraction score={score} />
        <ScoreBreakdownInfo score={score} showMaxScore />
        <BonusScoreArea score={score} showBackground />
        <BonusScoreArea score={{ bottom: '0' }} showBackground />
        <LabeledScore label="Bonus" score="12" maxScore="40" scoreSize="tall" showPlusPrefix />
      </Sample>
      <Sample name="PillarScoreCard">
        <FoldingCard />
      </Sample>
      <Sample name="Strategy scores">
        <PerformancePillarsCard
          title="2024-03-05"
          subtitle="Juices"
          score={score}
          pillars={[pillar]}
        />
        <ScoreRulesCard
          bold={score.status.label}
          perfectRange={ranges.perfect}
          attentionRange={ranges.warning}
          criticalRange={ranges.critical}
        />
      </Sample>
      <Sample name="Dates and formulas" style={{ gap: Spacing.MEDIUM }}>
        <PerfectStoreDateHeader title="2024-03-05T10:00:00" employeeName="Ana Souza" hasBonus />
        <PerfectStoreDateText>Sales date</PerfectStoreDateText>
        <PerfectStoreConsolidatedTooltip
          consolidationFormula={formula}
          shouldCapitalizeType
          boldFirstWord
        />
        <PerfectStoreConsolidatedTooltip consolidationFormula={formula} disabled />
      </Sample>
      <Sample name="Standings" style={sideBySide}>
        {standings.map(({ id, color }) => (
          <PerfectStoreStatusIcon key={id} statusColor={color} width={47} height={47} />
        ))}
        {(['info', 'success', 'danger', 'disabled'] as const).map((color) => (
          <ScoreChipLabel key={color} color={color} value="12/20" />
        ))}
        {(['info', 'success', 'danger', 'disabled'] as const).map((color) => (
          <ScoreLabel key={color} color={color} value="-2" />
        ))}
        <SeeAllButton onPress={() => {}} />
      </Sample>
    </Section>
  );
}

/** A press folds the card as scrolling the list below it would. */
function FoldingCard() {
  const scrollOffset = useSharedValue(0);
  const scroll = () => scrollOffset.set(withTiming(scrollOffset.get() > 0 ? 0 : 50));
  return (
    <Touchable onPress={scroll}>
      <PillarScoreCard scrollOffset={scrollOffset} title="Availability" score={score} bonus />
    </Touchable>
  );
}
