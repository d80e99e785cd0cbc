import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { HomeNavigatorProps } from '@/app/navigators/HomeNavigator';
import { monitor } from '@/app/monitor';
import { RootNavigator } from '@/app/navigators/RootNavigator';
import { useAppFocusListener } from '@/app/useAppFocusListener';
import { guardAccount } from '@/services/guardAccount';
import { queryClient } from '@/services/queryClient';
import { disconnect } from '@/services/sync/disconnect';
import { getTenantName } from '@/services/getTenantName';
import { useAccessInfo } from '@/services/useAccessInfo';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

export interface AppProps extends Omit<HomeNavigatorProps, 'initialParams'> {
  initialParams?: { initialParams?: object };
}

export function App({ initialParams, ...opening }: AppProps) {
  const { accessInfo } = useAccessInfo();

  useEffect(() => {
    if (!accessInfo) return;
    guardAccount(accessInfo, disconnect);

    const tenant = getTenantName(accessInfo.client);
    const user = accessInfo.username;
    if (!tenant || !user) return;
    monitor((agent) => {
      agent.setMeta('tenant', tenant);
      agent.setMeta('user', user);
    });
  }, [accessInfo]);

  useAppFocusListener();

  return (
    <QueryClientProvider client={queryClient}>
      <ThemeProvider initialScheme="light">
        <RootNavigator {...opening} initialParams={initialParams?.initialParams} />
      </ThemeProvider>
    </QueryClientProvider>
  );
}
