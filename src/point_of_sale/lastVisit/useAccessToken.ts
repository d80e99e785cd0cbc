import { useEffect, useState } from 'react';
import { AccessInfo, Logger } from '@/services/host/hostModules';

/** The host's access token, read when the screen opens and on request; empty when there is none. */
export function useAccessToken() {
  const [accessToken, setAccessToken] = useState('');
  useEffect(() => {
    fetchToken().then(setAccessToken);
  }, []);

  const readToken = async () => setAccessToken(await fetchToken());
  const renewToken = async () => {
    Logger.audit('handleRenewAccessToken iniciado', 'Last Visit Information Screen');
    try {
      await AccessInfo.handleRenewAccessToken();
    } catch (error) {
      Logger.audit(`Erro ao renovar token: ${error}`, 'Last Visit Information Screen');
      return;
    }
    await readToken();
  };

  return { accessToken, readToken, renewToken };
}

async function fetchToken(): Promise<string> {
  try {
    return (await AccessInfo.currentAccess()).accessToken ?? '';
  } catch (error) {
    Logger.audit(`Erro ao buscar token: ${error}`, 'LastVisitInformationScreen');
    return '';
  }
}
