import { useEffect, useState } from 'react';
import type { Flag } from '@/services/flags/Flag';

/** The flag's value, or the given default until the host has answered. */
export function useConfig<Value>(flag: Flag<Value, unknown>, defaultValue: Value): Value {
  const [value, setValue] = useState(defaultValue);

  useEffect(() => {
    let isWanted = true;
    flag.parse().then(
      (answer) => isWanted && setValue(answer),
      () => {}, // The component keeps the value that it has.
    );
    return () => {
      isWanted = false;
    };
  }, [flag]);

  return value;
}
