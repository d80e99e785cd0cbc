import { FlatList, RefreshControl } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StrategyCard } from '@/perfect_store/strategyCard/StrategyCard';
import { FilterModal } from '@/perfect_store/strategyList/filter/FilterModal';
import { SortModal } from '@/perfect_store/strategyList/sort/SortModal';
import { StrategyListHeader } from '@/perfect_store/strategyList/StrategyListHeader';
import { styles } from '@/perfect_store/strategyList/StrategyListScreen.styles';
import { StrategyListStoreProvider } from '@/perfect_store/strategyList/StrategyListStoreProvider';
import { useStrategyListScreen } from '@/perfect_store/strategyList/useStrategyListScreen';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { NothingFound } from '@/ui/components/NothingFound';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';

export function StrategyListScreen() {
  const params = useRouteParams<typeof NavigationRoutes.PERFECT_STORE_STRATEGY_LIST>();
  // A host that names no screen gets this one, without parameters.
  if (!params) return <EmptyState fullPage />;
  return (
    <StrategyListStoreProvider>
      <StrategyListContent posId={params.posId} />
    </StrategyListStoreProvider>
  );
}

function StrategyListContent({ posId }: { posId: number }) {
  const { result, keys, refresh, openStrategy } = useStrategyListScreen(posId);
  return (
    <ScreenStateFactory
      screenState={result}
      stateDataHandler={(strategies) => (
        <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
          <FlatList
            data={strategies}
            keyExtractor={(_, position) => keys[position]}
            renderItem={({ item }) => (
              <StrategyCard
                strategy={item}
                style={styles.card}
                onPress={() => openStrategy(item)}
              />
            )}
            ListHeaderComponent={<StrategyListHeader strategyQuantity={strategies.length} />}
            ListEmptyComponent={<NothingFound />}
            contentContainerStyle={styles.content}
            showsVerticalScrollIndicator={false}
            // The loading view replaces the list, so the list's own spinner is never needed.
            refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          />
          <SortModal />
          <FilterModal />
        </SafeAreaView>
      )}
    />
  );
}
