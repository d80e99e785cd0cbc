import { ScrollView, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DashboardButtonsView } from '@/point_of_sale/home/buttons/DashboardButtonsView';
import { DashboardWidgets } from '@/point_of_sale/home/DashboardWidgets';
import { Footer } from '@/point_of_sale/home/footer/Footer';
import { Header } from '@/point_of_sale/home/Header';
import { JustifiedPosWarning } from '@/point_of_sale/home/JustifiedPosWarning';
import { Styles } from '@/point_of_sale/home/PointOfSaleHomeScreen.styles';
import { POSDataList } from '@/point_of_sale/home/POSDataList';
import { POSTab } from '@/point_of_sale/home/POSTab';
import { useAddressInfo } from '@/point_of_sale/home/state/useAddressInfo';
import { usePointOfSaleHomeScreen } from '@/point_of_sale/home/usePointOfSaleHomeScreen';
import { useStyles } from '@/ui/theme/useStyles';

/** In a lower window, as on a phone held sideways, what stands still would cover the panels. */
const MIN_HEIGHT_TO_STAND_STILL = 480;

/** A shop's home: its panels, its data and the buttons for the visit. */
export function PointOfSaleHomeScreen() {
  const styles = useStyles(Styles);
  const screen = usePointOfSaleHomeScreen();
  const { posId, posName, posAddress, itineraryDateISO8601 } = screen.params;
  const doesAllScroll = useWindowDimensions().height < MIN_HEIGHT_TO_STAND_STILL;
  // The host is asked here and not in the header, which is made anew when the phone is turned.
  const addressInfo = useAddressInfo(posId);
  const header = (
    <Header
      addressInfo={addressInfo}
      posName={posName}
      posAddress={posAddress}
      onSeeMapPress={screen.openMap}
    />
  );

  return (
    <SafeAreaView style={styles.screen} edges={['left', 'right', 'bottom']}>
      <JustifiedPosWarning isVisible={screen.isWarningVisible} onClosePress={screen.hideWarning} />
      {!doesAllScroll && header}
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
        stickyHeaderIndices={doesAllScroll ? [] : [1]}
      >
        <View>
          {doesAllScroll && header}
          <DashboardButtonsView posId={posId} posData={screen.posData} />
        </View>
        <POSTab
          hasPanelsTab={screen.hasWidgets}
          selectedTab={screen.selectedTab}
          onChange={screen.selectTab}
        />
        <View style={styles.tabContent}>
          {screen.arePanelsShown ? (
            <DashboardWidgets
              posId={posId}
              itineraryDateISO8601={itineraryDateISO8601}
              onVisitCardPress={screen.openVisitGoals}
            />
          ) : (
            <POSDataList posId={posId} />
          )}
        </View>
      </ScrollView>
      <Footer checkInStatus={screen.checkInStatus} onPress={screen.actions} />
    </SafeAreaView>
  );
}
