import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AlertBottomSheet } from '@/sellout/alerts/AlertBottomSheet';
import { ProductAlertProvider } from '@/sellout/alerts/ProductAlertProvider';
import { useMixProductDetail } from '@/sellout/api/selloutQueries';
import { CommercialIndicatorsCard } from '@/sellout/detail/CommercialIndicatorsCard';
import { styles } from '@/sellout/detail/detail.styles';
import { ProductDetailHeader } from '@/sellout/detail/ProductDetailHeader';
import { ProductHistoryCard } from '@/sellout/detail/ProductHistoryCard';
import { ProductInfoCard } from '@/sellout/detail/ProductInfoCard';
import { getUpdatedOnText } from '@/sellout/getUpdatedOnText';
import { NoSelloutData } from '@/sellout/NoSelloutData';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { FetchError } from '@/ui/screenStates/FetchError';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

/** Everything about one product as the shop sells it. */
export function ProductDetailScreen() {
  const { t } = useTranslation();
  const { mixId, lastExtractionTime } =
    useRouteParams<typeof NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN>();
  const { state, response, hasFailed, refetch } = useMixProductDetail({ mixId });
  if (state === ScreenStates.LOADING) return <LoadingState />;
  if (hasFailed) return <FetchError onRetry={() => void refetch()} />;
  if (!response) return <NoSelloutData />;

  const lastExtractionText = getUpdatedOnText(t, lastExtractionTime);
  return (
    <ProductAlertProvider>
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ProductDetailHeader
            title={response.internName}
            ean={response.internEan}
            mirvoId={response.mirvoId}
          />
          <ProductInfoCard data={response} />
          <CommercialIndicatorsCard data={response} lastExtractionText={lastExtractionText} />
          <ProductHistoryCard
            infoTable={response.infoTable}
            lastExtractionText={lastExtractionText}
          />
        </ScrollView>
        <AlertBottomSheet showDetails={false} />
      </SafeAreaView>
    </ProductAlertProvider>
  );
}
