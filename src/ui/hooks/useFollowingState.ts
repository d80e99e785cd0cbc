import { useState } from 'react';

/** A component's own state, which is replaced each time the caller gives another value. */
export function useFollowingState<Value>(given: Value) {
  const [value, setValue] = useState(given);
  const [followed, setFollowed] = useState(given);
  if (given !== followed) {
    setFollowed(given);
    setValue(given);
  }
  return [value, setValue] as const;
}
