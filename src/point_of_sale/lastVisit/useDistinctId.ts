import { useEffect, useState } from 'react';
import { Analytics, Logger } from '@/services/host/hostModules';

/** The user's id in the host's analytics; empty until the host has answered. */
export function useDistinctId(): string {
  const [distinctId, setDistinctId] = useState('');
  useEffect(() => {
    readDistinctId().then(setDistinctId);
  }, []);
  return distinctId;
}

async function readDistinctId(): Promise<string> {
  try {
    return (await Analytics.getUniqueAnalyticsUserId()) ?? '';
  } catch (error) {
    Logger.audit(
      `Erro ao buscar o distinctId: ${error}`,
      'Last Visit Information Screen @ fetchDistinctIdFromBridge()',
    );
    return '';
  }
}
