import { Text, View } from 'react-native';
import { useQorla } from '@/perfect_store/state/useQorla';
import { isIOS } from '@/platform/os';
import { getScoreTextColor } from '@/point_of_sale/storeHub/getScoreTextColor';
import { Styles } from '@/point_of_sale/storeHub/mainStores/mainStores.styles';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { MainStoresTabs } from '@/point_of_sale/storeHub/storeHubEnums';
import { useOpenPosHome } from '@/point_of_sale/useOpenPosHome';
import { NativeNavigation } from '@/services/host/hostModules';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

export interface MainStoresRowProps {
  posId: number;
  title: string;
  score?: number | string;
  /** The key of the score's standing, which colours it. */
  rowType?: string;
  /** Whether the shop has no current score. */
  noUpdate?: boolean;
  selectedTab: MainStoresTabs;
}

/** A point of sale with its score; a press opens its details. */
export function MainStoresRow({
  posId,
  title,
  score,
  rowType,
  noUpdate = false,
  selectedTab,
}: MainStoresRowProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const isQorla = useQorla();
  const openPosHome = useOpenPosHome();

  const open = () => {
    sendStoreHubAnalyticsEvent(
      selectedTab === MainStoresTabs.RANKING
        ? StoreHubAnalyticsEvent.CLICKED_RANKING_POS_ROW
        : StoreHubAnalyticsEvent.CLICKED_FAVORITE_POS_ROW,
      isQorla,
    );
    // On Android, the host shows the shop in its own screen.
    if (isIOS()) void openPosHome({ posId, posName: title });
    else NativeNavigation.navigateStoreHubToPosDetail(posId, title);
  };

  return (
    <Touchable
      debounceMs={1000}
      testID="main-store-row"
      accessibilityRole="button"
      style={styles.row}
      onPress={open}
    >
      <View style={styles.score}>
        {noUpdate ? (
          <View style={styles.noScore} />
        ) : (
          <Text style={[styles.scoreText, { color: getScoreTextColor(rowType) }]}>{score}</Text>
        )}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {title}
      </Text>
      <View style={styles.chevron}>
        <ChevronRight width={16} height={16} color={theme.colors.carefulBlue500} />
      </View>
    </Touchable>
  );
}
