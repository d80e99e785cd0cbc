import { useRef } from 'react';
import { RefreshControl, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DateSelection } from '@/perfect_store/dateSelection/DateSelection';
import { PerfectStoreFilterHeader } from '@/point_of_sale/storeHub/header/PerfectStoreFilterHeader';
import { PerfectStoresButton } from '@/point_of_sale/storeHub/header/PerfectStoresButton';
import { Welcome } from '@/point_of_sale/storeHub/header/Welcome';
import { NoConnection } from '@/point_of_sale/storeHub/states/NoConnection';
import { StoreHubContent } from '@/point_of_sale/storeHub/StoreHubContent';
import { Styles } from '@/point_of_sale/storeHub/StoreHubHomeScreen.styles';
import { useStoreHubHomeScreen } from '@/point_of_sale/storeHub/useStoreHubHomeScreen';
import { useStyles } from '@/ui/theme/useStyles';

export function StoreHubHomeScreen() {
  const styles = useStyles(Styles);
  const screen = useStoreHubHomeScreen();
  const captureArea = useRef<View>(null);

  // While the connection's state is unknown, the phone counts as connected.
  if (screen.isNetworkConnected === false) {
    return (
      <SafeAreaView style={[styles.page, styles.centered]}>
        <NoConnection
          hasQorlaFeatureEnabled={screen.hasQorlaFeatureEnabled}
          onTryAgainPress={screen.tryAgain}
        />
      </SafeAreaView>
    );
  }

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.scrollContent}
        refreshControl={
          <RefreshControl refreshing={screen.refreshing} onRefresh={screen.refresh} />
        }
      >
        {/* `collapsable` keeps Android from merging this view with others: it has to be drawn alone. */}
        <View ref={captureArea} collapsable={false} style={styles.captureArea}>
          <Welcome
            userName={screen.name}
            onSharePress={() => void screen.share(captureArea.current)}
          />
          <PerfectStoresButton onPress={screen.goToPosList} />
          <PerfectStoreFilterHeader
            count={screen.regionals.length}
            onFilterButtonPress={screen.openFilter}
          />
          <StoreHubContent {...screen} />
        </View>
      </ScrollView>
      <DateSelection
        selectedIndex={screen.selectedPeriodIndex}
        periods={screen.periods}
        isVisible={screen.isModalOpen}
        onPeriodPress={screen.selectPeriod}
        onClose={screen.closeModal}
      />
    </SafeAreaView>
  );
}
