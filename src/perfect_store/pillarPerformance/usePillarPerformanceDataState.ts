import { useState } from 'react';
import type {
  CriteriaFilter,
  PillarPerformanceModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';

/** The open criteria and the chosen filter of the selected pillar. */
export function usePillarPerformanceDataState(
  pillars: PillarPerformanceModel[],
  pillar: PillarPerformanceModel,
  onTabPress: (position: number) => void,
) {
  const [filter, setFilter] = useState<CriteriaFilter>('losses');
  const [selectedCriteriaIndex, setSelectedCriteriaIndex] = useState<number>();
  const [isInfoModalVisible, setIsInfoModalVisible] = useState(false);
  const [isConsolidateDateModalOpen, setIsConsolidateDateModalOpen] = useState(false);

  // Compared by id: a reload brings the same pillar as a new object, and open cards must stay open.
  const [list, setList] = useState({ filter, pillarId: pillar.id });
  if (list.filter !== filter || list.pillarId !== pillar.id) {
    setList({ filter, pillarId: pillar.id });
    setSelectedCriteriaIndex(undefined);
  }

  const filteredCriterias = pillar.criterias[filter];
  return {
    filter,
    setFilter,
    filteredCriterias,
    selectedCriteriaIndex,
    isSelectedCriteriaCompound:
      selectedCriteriaIndex !== undefined &&
      filteredCriterias.at(selectedCriteriaIndex)?.compound === true,
    onCriteriaPress: (position: number) =>
      setSelectedCriteriaIndex(position === selectedCriteriaIndex ? undefined : position),
    onTabChange: (key: string) => onTabPress(pillars.findIndex((other) => other.key === key)),
    isInfoModalVisible,
    setIsInfoModalVisible,
    isConsolidateDateModalOpen,
    setIsConsolidateDateModalOpen,
  };
}
