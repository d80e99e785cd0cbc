import { ScrollView, StyleSheet } from 'react-native';
import { isAndroid } from '@/platform/os';
import { Footer } from '@/point_of_sale/filter/Footer';
import { Header } from '@/point_of_sale/filter/Header';
import { useFilterHeaderSetup } from '@/point_of_sale/filter/useFilterHeaderSetup';
import { PosListingFilterProvider } from '@/point_of_sale/listing/filter/PosListingFilterProvider';
import { TabView } from '@/point_of_sale/listing/filter/TabView';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';
import { LayoutView } from '@/ui/components/LayoutView';
import { useTheme } from '@/ui/theme/useTheme';

export function PointOfSaleListingFilterScreen() {
  return (
    <PosListingFilterProvider>
      <PosListingFilter />
    </PosListingFilterProvider>
  );
}

function PosListingFilter() {
  const { colors } = useTheme().theme;
  const navigation = useStackNavigation();
  const { onClear, onSubmit } = usePOSListingFilter();
  useFilterHeaderSetup(onClear);

  return (
    <LayoutView
      style={{
        safearea: [styles.fill, { backgroundColor: colors.backgroundColor }],
        view: styles.fill,
      }}
    >
      {isAndroid() && <Header onPress={onClear} />}
      <ScrollView>
        <TabView />
      </ScrollView>
      <Footer
        onPress={() => navigation.popTo(NavigationRoutes.POINT_OF_SALE_LISTING_HOME, onSubmit())}
      />
    </LayoutView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
