import { ScrollView, View } from 'react-native';
import { isAndroid } from '@/platform/os';
import { Footer } from '@/point_of_sale/filter/Footer';
import { Header } from '@/point_of_sale/filter/Header';
import { useFilterHeaderSetup } from '@/point_of_sale/filter/useFilterHeaderSetup';
import { Styles } from '@/point_of_sale/storeHub/filter/filter.styles';
import { Filters } from '@/point_of_sale/storeHub/filter/Filters';
import { useStoreHubFilters } from '@/point_of_sale/storeHub/filter/useStoreHubFilters';
import { LayoutView } from '@/ui/components/LayoutView';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

export function StoreHubFilterScreen() {
  const styles = useStyles(Styles);
  const { onClear, onSubmit, ...filters } = useStoreHubFilters();
  useFilterHeaderSetup(onClear);

  return (
    <LayoutView style={{ safearea: styles.page, view: styles.content }}>
      {isAndroid() ? (
        <Header onPress={onClear} />
      ) : (
        <View testID="ios-spacer" style={{ height: Spacing.MEDIUM }} />
      )}
      <ScrollView>
        <Filters {...filters} />
      </ScrollView>
      <Footer onPress={onSubmit} />
    </LayoutView>
  );
}
