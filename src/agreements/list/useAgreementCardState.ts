import { useState } from 'react';
import { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';

export function useAgreementCardState() {
  const [isExpanded, setIsExpanded] = useState(false);
  const checkInPos = useCheckInPos();
  return {
    isExpanded,
    toggle: () => setIsExpanded(!isExpanded),
    /** Undefined when the user is checked in nowhere. */
    checkedInPosId: checkInPos ? Number(checkInPos.id) : undefined,
  };
}
