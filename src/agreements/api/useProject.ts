import { useAccessInfo } from '@/services/useAccessInfo';

/** Whose agreements are meant: empty until the host has said it. */
export function useProject() {
  const { accessInfo } = useAccessInfo();
  return { clientDomain: accessInfo?.client ?? '', projectId: accessInfo?.environmentId ?? 0 };
}
