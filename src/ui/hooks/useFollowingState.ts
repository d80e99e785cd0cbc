import { useState } from 'react';

/** State of one's own that takes the caller's value again each time the caller changes it. */
export function useFollowingState<Value>(given: Value) {
  const [value, setValue] = useState(given);
  const [followed, setFollowed] = useState(given);
  if (given !== followed) {
    setFollowed(given);
    setValue(given);
  }
  return [value, setValue] as const;
}
