import { RefreshControl } from 'react-native';
import { StrategyDetailsContent } from '@/perfect_store/strategyDetails/StrategyDetailsContent';
import { useStrategyDetailsScreen } from '@/perfect_store/strategyDetails/useStrategyDetailsScreen';
import { NoConnectionState } from '@/ui/screenStates/NoConnectionState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

export function StrategyDetailsScreen() {
  const {
    posId,
    state,
    refresh,
    lastUpdateAt,
    isOffline,
    openPillarPerformance,
    openScoreHistory,
  } = useStrategyDetailsScreen();

  if (isOffline) return <NoConnectionState showFullPage />;
  return (
    <StrategyDetailsContent
      posId={posId}
      strategyDetailsState={state}
      lastUpdateAt={lastUpdateAt}
      refreshControl={
        <RefreshControl
          testID="strategy-details-screen-refresh"
          refreshing={state.state === ScreenStates.LOADING}
          onRefresh={refresh}
        />
      }
      onNavigateToPillarPerformance={openPillarPerformance}
      onNavigateToScoreHistory={openScoreHistory}
    />
  );
}
