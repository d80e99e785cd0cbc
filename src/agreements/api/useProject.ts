import { useAccessInfo } from '@/services/useAccessInfo';

/** The tenant and the project whose agreements are shown; empty until the host has named them. */
export function useProject() {
  const { accessInfo } = useAccessInfo();
  return { clientDomain: accessInfo?.client ?? '', projectId: accessInfo?.environmentId ?? 0 };
}
