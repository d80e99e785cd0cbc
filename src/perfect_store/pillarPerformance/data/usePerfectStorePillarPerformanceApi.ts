import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { PillarPerformanceDto } from '@/perfect_store/api/records/PillarPerformanceDto';
import { getPillarPerformance } from '@/perfect_store/api/scoreEngineApi';
import { parsePillarPerformanceDtoToModel } from '@/perfect_store/pillarPerformance/data/parsePillarPerformanceDtoToModel';
import type { PillarPerformanceModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { useQueryState } from '@/perfect_store/state/useQueryState';
import { AccessInfo } from '@/services/host/hostModules';

interface PillarPerformanceQuery {
  posId: number;
  strategyId: number;
  date: string;
  employeeId: number;
  forceDaily: boolean;
}

export function usePerfectStorePillarPerformanceApi({
  posId,
  strategyId,
  date,
  employeeId,
  forceDaily,
}: PillarPerformanceQuery) {
  const {
    data: answer,
    status,
    fetchStatus,
    refetch,
  } = useQuery({
    queryKey: [
      'usePerfectStorePillarPerformanceApi',
      posId,
      employeeId,
      strategyId,
      date,
      forceDaily,
    ],
    queryFn: async () => {
      const { environmentId } = await AccessInfo.currentAccess();
      return getPillarPerformance(environmentId, posId, employeeId, strategyId, date, forceDaily);
    },
  });

  // The query can't parse the answer itself: what is missing comes from the pillars shown before.
  const [shown, setShown] = useState<{
    answer?: PillarPerformanceDto[];
    pillars: PillarPerformanceModel[];
  }>({ pillars: [] });
  if (answer && answer.length > 0 && answer !== shown.answer) {
    setShown({ answer, pillars: parsePillarPerformanceDtoToModel(answer, shown.pillars) });
  }

  const data = answer && answer.length > 0 ? shown.pillars : undefined;
  return { state: useQueryState({ data, status, fetchStatus }), refetch };
}
