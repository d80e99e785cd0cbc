import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { HomeNavigatorProps } from '@/app/navigators/HomeNavigator';
import { monitor } from '@/app/monitor';
import { RootNavigator } from '@/app/navigators/RootNavigator';
import { useAppFocusListener } from '@/app/useAppFocusListener';
import { useGuardedAccount } from '@/app/useGuardedAccount';
import { queryClient } from '@/services/queryClient';
import { getTenantName } from '@/services/getTenantName';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

export interface AppProps extends Omit<HomeNavigatorProps, 'initialParams'> {
  initialParams?: { initialParams?: object };
}

export function App({ initialParams, ...opening }: AppProps) {
  const { accessInfo, isGuarded } = useGuardedAccount();

  useEffect(() => {
    if (!accessInfo) return;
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
        {isGuarded && <RootNavigator {...opening} initialParams={initialParams?.initialParams} />}
      </ThemeProvider>
    </QueryClientProvider>
  );
}
