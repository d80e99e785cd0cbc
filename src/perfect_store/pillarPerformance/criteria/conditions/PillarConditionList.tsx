import {
  ItemList,
  type ItemListProps,
} from '@/perfect_store/pillarPerformance/criteria/conditions/ItemList';
import { PillarConditionRow } from '@/perfect_store/pillarPerformance/criteria/conditions/PillarConditionRow';
import type { ConditionModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';

interface PillarConditionListProps extends ItemListProps {
  conditions: ConditionModel[];
}

export const PillarConditionList = ({ conditions, ...list }: PillarConditionListProps) => (
  <ItemList {...list}>
    {conditions.map((condition) => (
      <PillarConditionRow key={condition.key} condition={condition} isCompound={list.isCompound} />
    ))}
  </ItemList>
);
