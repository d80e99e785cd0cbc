import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import type { FavoritePosScore } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { Styles } from '@/point_of_sale/storeHub/mainStores/mainStores.styles';
import { MainStoresList } from '@/point_of_sale/storeHub/mainStores/MainStoresList';
import { getNearestPage, splitIntoPages } from '@/point_of_sale/storeHub/mainStores/splitIntoPages';
import { MainStoresTabs } from '@/point_of_sale/storeHub/storeHubEnums';
import { PageIndicators } from '@/ui/components/PageIndicators';
import { useStyles } from '@/ui/theme/useStyles';

/** How many pages are drawn on each side of the current one, so that a swipe finds them ready. */
const PAGES_BESIDE = 2;

/** The favourite shops on pages of five, which the user swipes sideways. */
export function FavoriteStoresRows({ favoriteStores }: { favoriteStores: FavoritePosScore[] }) {
  const styles = useStyles(Styles);
  const [pageWidth, setPageWidth] = useState(0);
  // How far the list is scrolled, to the nearest page. The number of that page would be another
  // one once the phone is turned, since the pages' width changes.
  const [offset, setOffset] = useState(0);
  const pages = splitIntoPages(favoriteStores);
  const currentPage = Math.min(getNearestPage(offset, pageWidth), pages.length - 1);

  return (
    <>
      <ScrollView
        testID="favorite-stores-scrollview"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) =>
          setOffset(getNearestPage(nativeEvent.contentOffset.x, pageWidth) * pageWidth)
        }
      >
        {pages.map((stores, page) => (
          <View key={stores[0].id} testID="favorite-store-row" style={{ width: pageWidth }}>
            {Math.abs(page - currentPage) <= PAGES_BESIDE && (
              <MainStoresList
                dividerTestID="favorite-store-row-divider"
                rows={stores.map(({ id, name, scoreAchieved, standingKey, lastUpdated }) => ({
                  posId: id,
                  title: name,
                  score: scoreAchieved,
                  rowType: standingKey ?? ScoreStatusTypes.CRITICAL,
                  noUpdate: lastUpdated === null,
                  selectedTab: MainStoresTabs.FAVORITES,
                }))}
              />
            )}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <PageIndicators numPages={pages.length} currentPage={currentPage} style={styles.dots} />
      )}
    </>
  );
}
