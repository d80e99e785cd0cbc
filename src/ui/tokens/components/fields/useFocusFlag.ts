import { useState } from 'react';

/** Whether the control that gets these two handlers has the focus. */
export function useFocusFlag() {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    focusHandlers: { onFocus: () => setIsFocused(true), onBlur: () => setIsFocused(false) },
  };
}
