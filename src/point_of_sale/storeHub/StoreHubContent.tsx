import { View } from 'react-native';
import { SelectedStrategyData } from '@/point_of_sale/storeHub/mainStores/SelectedStrategyData';
import { DataNotFound } from '@/point_of_sale/storeHub/states/DataNotFound';
import { ErrorStateInfo } from '@/point_of_sale/storeHub/states/ErrorStateInfo';
import { StrategyNotFound } from '@/point_of_sale/storeHub/states/StrategyNotFound';
import { Styles } from '@/point_of_sale/storeHub/StoreHubHomeScreen.styles';
import { StrategyDate } from '@/point_of_sale/storeHub/strategy/StrategyDate';
import { StrategySelection } from '@/point_of_sale/storeHub/strategy/StrategySelection';
import type { useStoreHubHomeScreen } from '@/point_of_sale/storeHub/useStoreHubHomeScreen';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';
import { useStyles } from '@/ui/theme/useStyles';

type StoreHubContentProps = ReturnType<typeof useStoreHubHomeScreen>;

/** The strategies and the scores of the chosen one, or the reason why there are none. */
export function StoreHubContent({ apiState, ...screen }: StoreHubContentProps) {
  if (apiState.state === ScreenStates.LOADING) return <Loading />;
  if (apiState.state === ScreenStates.EMPTY) {
    return <StrategyNotFound hasQorlaFeatureEnabled={screen.hasQorlaFeatureEnabled} />;
  }
  if (apiState.state !== ScreenStates.DATA) return <ErrorStateInfo />;

  const { strategies, selectedCurrentPeriodStrategy, ...scores } = apiState.data;
  return (
    <>
      <StrategySelection
        strategies={strategies}
        selectedStrategy={screen.selectedStrategyIndex}
        onSelectedStrategyChange={screen.selectStrategy}
      />
      <StrategyDate
        strategy={selectedCurrentPeriodStrategy}
        selectedPeriodIndex={screen.selectedPeriodIndex}
        onDatePress={screen.openModal}
      />
      {screen.scoresState === ScreenStates.LOADING && <Loading />}
      {screen.scoresState === ScreenStates.ERROR && <ErrorStateInfo />}
      {screen.scoresState === ScreenStates.EMPTY && (
        <DataNotFound hasQorlaFeatureEnabled={screen.hasQorlaFeatureEnabled} />
      )}
      {screen.scoresState === ScreenStates.DATA && (
        <SelectedStrategyData
          {...scores}
          favoritesState={screen.favoritesState}
          mainStoresTab={screen.mainStoresTab}
          filterByBest={screen.filterByBest}
          setMainStoresTab={screen.setMainStoresTab}
          setFilterByBest={screen.selectRanking}
          navigateToPointOfSaleListing={screen.addFavorite}
          hasQorlaFeatureEnabled={screen.hasQorlaFeatureEnabled}
        />
      )}
    </>
  );
}

function Loading() {
  const styles = useStyles(Styles);
  return (
    <View style={styles.loading}>
      <LoadingState showFullPage={false} />
    </View>
  );
}
