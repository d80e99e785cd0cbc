import {
  CriteriaCardFrame,
  type CriteriaCardProps,
} from '@/perfect_store/pillarPerformance/criteria/cards/CriteriaCardFrame';
import { hasNoLosses } from '@/perfect_store/pillarPerformance/criteria/cards/hasNoLosses';
import { PillarConditionList } from '@/perfect_store/pillarPerformance/criteria/conditions/PillarConditionList';

export function PillarCriteriaCard({
  criteria,
  filter,
  isExpanded,
  onPress,
  onScoreInfoPress,
}: CriteriaCardProps) {
  const { conditions, compound } = criteria;
  return (
    <CriteriaCardFrame
      criteria={criteria}
      disabled={hasNoLosses(criteria, filter) || (conditions.length === 0 && !compound)}
      isOpen={isExpanded}
      onPress={onPress}
    >
      <PillarConditionList
        conditions={conditions}
        isCompound={compound}
        onScoreInfoPress={onScoreInfoPress}
      />
    </CriteriaCardFrame>
  );
}
