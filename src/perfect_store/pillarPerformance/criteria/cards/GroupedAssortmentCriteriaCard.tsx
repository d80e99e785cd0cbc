import { useState } from 'react';
import {
  CriteriaCardFrame,
  type CriteriaCardProps,
} from '@/perfect_store/pillarPerformance/criteria/cards/CriteriaCardFrame';
import { hasNoLosses } from '@/perfect_store/pillarPerformance/criteria/cards/hasNoLosses';
import { AssortmentGroupList } from '@/perfect_store/pillarPerformance/criteria/groups/AssortmentGroupList';

/** A criterion that scores by groups of products. */
export function GroupedAssortmentCriteriaCard({
  criteria,
  filter,
  isExpanded,
  onPress,
  onScoreInfoPress,
}: CriteriaCardProps) {
  const [openedAssortments, setOpenedAssortments] = useState<number[]>([]);
  // While a group opens or closes, the card's height follows that of its content.
  const [isGroupMoving, setIsGroupMoving] = useState(false);

  const toggleGroup = (index: number) => {
    setIsGroupMoving(true);
    setOpenedAssortments((opened) =>
      opened.includes(index) ? opened.filter((other) => other !== index) : [...opened, index],
    );
  };
  const closeGroups = (isAnimating: boolean) => {
    if (!isAnimating && !isExpanded && openedAssortments.length > 0) setOpenedAssortments([]);
  };

  return (
    <CriteriaCardFrame
      criteria={criteria}
      disabled={hasNoLosses(criteria, filter)}
      isOpen={isExpanded}
      instantAnimation={isGroupMoving}
      onPress={() => !isGroupMoving && onPress()}
      onAnimationChange={closeGroups}
    >
      {criteria.groupedAssortmentConditions && (
        <AssortmentGroupList
          assortments={criteria.groupedAssortmentConditions}
          openedAssortments={openedAssortments}
          onAssortmentPress={toggleGroup}
          onAnimationEnd={() => setIsGroupMoving(false)}
          onScoreInfoPress={onScoreInfoPress}
        />
      )}
    </CriteriaCardFrame>
  );
}
