import { useState } from 'react';

/** Shows why the controls are disabled; each touch opens or closes the explanation. */
export function useTooltipDisabledFilters(isDisabled: boolean) {
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  return {
    isTooltipVisible: isTooltipVisible && isDisabled,
    changeVisibility: () => setIsTooltipVisible((isVisible) => isDisabled && !isVisible),
  };
}
