import { useEffect } from 'react';
import { checkQorla } from '@/perfect_store/state/checkQorla';
import { useLPStore } from '@/perfect_store/state/useLPStore';
import { Logger } from '@/services/host/hostModules';

/**
 * Whether the user sees the scores of all employees. Each component that mounts checks anew, and
 * the answer reaches all of them.
 */
export function useQorla(): boolean | undefined {
  const { isQorla, setIsQorla } = useLPStore();

  useEffect(() => {
    checkQorla()
      .then(setIsQorla)
      .catch((error) => Logger.logDebug(`[RN] manager variant not checked: ${error}`));
  }, [setIsQorla]);

  return isQorla;
}
