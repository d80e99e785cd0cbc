import { useEffect } from 'react';
import { checkQorla } from '@/perfect_store/state/checkQorla';
import { useLPStore } from '@/perfect_store/state/useLPStore';
import { Logger } from '@/services/host/hostModules';

/** The last known answer; each component that mounts with it checks anew, for all of them. */
export function useQorla(): boolean | undefined {
  const { isQorla, setIsQorla } = useLPStore();

  useEffect(() => {
    checkQorla()
      .then(setIsQorla)
      .catch((error) => Logger.logDebug(`[RN] manager variant not checked: ${error}`));
  }, [setIsQorla]);

  return isQorla;
}
