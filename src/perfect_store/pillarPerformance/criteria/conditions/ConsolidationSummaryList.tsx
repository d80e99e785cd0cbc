import { ConsolidationSummaryRow } from '@/perfect_store/pillarPerformance/criteria/conditions/ConsolidationSummaryRow';
import {
  ItemList,
  type ItemListProps,
} from '@/perfect_store/pillarPerformance/criteria/conditions/ItemList';
import type { ConsolidationSummaryModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';

interface ConsolidationSummaryListProps extends Pick<
  ItemListProps,
  'isCompound' | 'onScoreInfoPress'
> {
  summaries: ConsolidationSummaryModel[];
}

export const ConsolidationSummaryList = ({ summaries, ...list }: ConsolidationSummaryListProps) => (
  <ItemList {...list}>
    {summaries.map((summary) => (
      <ConsolidationSummaryRow key={summary.key} summary={summary} isCompound={list.isCompound} />
    ))}
  </ItemList>
);
