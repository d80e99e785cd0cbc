import { QueryClientProvider } from '@tanstack/react-query';
import { ErrorBoundary } from '@/app/ErrorBoundary';
import { useGuardedAccount } from '@/app/useGuardedAccount';
import { RealmProvider } from '@/database/RealmProvider';
import { PerfectStoreWidgetContent } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidgetContent';
import { NativeNavigation } from '@/services/host/hostModules';
import { queryClient } from '@/services/queryClient';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

/** A widget inside a screen of the host, which also opens the screens that the widget leads to. */
export function PerfectStoreWidgetDispatcher({ posId }: { posId: number }) {
  const { isGuarded } = useGuardedAccount();
  if (!isGuarded) return null;
  return (
    <RealmProvider>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider initialScheme="light">
          <ErrorBoundary fallback={<ErrorState fullpage />}>
            <PerfectStoreWidgetContent
              posId={posId}
              isInsideNativeScreen
              onNavigateToStrategyDetails={(employeeId, strategyId) =>
                NativeNavigation.navigateToStrategyDetails(posId, employeeId, strategyId)
              }
              onNavigateToStrategyList={() => NativeNavigation.navigateToStrategyList(posId)}
            />
          </ErrorBoundary>
        </ThemeProvider>
      </QueryClientProvider>
    </RealmProvider>
  );
}
