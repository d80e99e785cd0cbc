import { useState } from 'react';

/** Follows the focus of the control that gets the two handlers. */
export function useFocusFlag() {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    focusHandlers: { onFocus: () => setIsFocused(true), onBlur: () => setIsFocused(false) },
  };
}
