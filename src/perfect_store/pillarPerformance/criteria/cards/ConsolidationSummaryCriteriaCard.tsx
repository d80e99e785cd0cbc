import {
  CriteriaCardFrame,
  type CriteriaCardProps,
} from '@/perfect_store/pillarPerformance/criteria/cards/CriteriaCardFrame';
import { hasNoLosses } from '@/perfect_store/pillarPerformance/criteria/cards/hasNoLosses';
import { ConsolidationSummaryList } from '@/perfect_store/pillarPerformance/criteria/conditions/ConsolidationSummaryList';

/** A criterion whose score is the average of several days. */
export const ConsolidationSummaryCriteriaCard = ({
  criteria,
  filter,
  isExpanded,
  onPress,
  onScoreInfoPress,
}: CriteriaCardProps) => (
  <CriteriaCardFrame
    criteria={criteria}
    disabled={hasNoLosses(criteria, filter)}
    isOpen={isExpanded}
    onPress={onPress}
  >
    <ConsolidationSummaryList
      summaries={criteria.consolidationSummaryCriterias}
      isCompound={criteria.compound}
      onScoreInfoPress={onScoreInfoPress}
    />
  </CriteriaCardFrame>
);
