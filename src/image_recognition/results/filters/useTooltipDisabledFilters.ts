import { useState } from 'react';

/** While its owner is disabled, each touch shows or hides the reason. */
export function useTooltipDisabledFilters(isDisabled: boolean) {
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  return {
    isTooltipVisible: isTooltipVisible && isDisabled,
    changeVisibility: () => setIsTooltipVisible((isVisible) => isDisabled && !isVisible),
  };
}
