import { useState } from 'react';
import type { ExtraPoint } from '@/agreements/api/agreementRecords';
import { containsText } from '@/agreements/components/containsText';

export function useExtraPoints({ extraPoints }: { extraPoints: ExtraPoint[] }) {
  const [filterText, setFilterText] = useState('');
  const data = extraPoints.filter(({ subTypeName }) => containsText(subTypeName, filterText));
  return { data, filterText, setFilterText };
}
