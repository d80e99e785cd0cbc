import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { IndicationsGridPage, type Indication } from '@/sellout/cards/IndicationsGridPage';
import { useMeasuredSizes } from '@/sellout/useMeasuredSizes';
import { PageIndicators } from '@/ui/components/PageIndicators';
import { Spacing } from '@/ui/theme/Spacing';

interface IndicationsGridProps {
  items: Indication[];
  showColors?: boolean;
}

const PAGE_SIZE = 4;

/** A product's figures; more than four lie on pages to swipe through. */
export function IndicationsGrid({ items, showColors = false }: IndicationsGridProps) {
  const [titleHeights, onTitleLayout] = useMeasuredSizes<number>();
  const [width, setWidth] = useState(0);
  const [currentPage, setCurrentPage] = useState(0);

  const pageProps = {
    showColors,
    titleHeights,
    onTitleLayout,
    columnWrapperStyle: styles.row,
    contentContainerStyle: styles.content,
  };
  if (items.length <= PAGE_SIZE) {
    return (
      <IndicationsGridPage {...pageProps} items={items} pageOffset={0} testID="indications-grid" />
    );
  }

  const offsets = Array.from(
    { length: Math.ceil(items.length / PAGE_SIZE) },
    (_, page) => page * PAGE_SIZE,
  );
  const followSwipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrentPage(Math.round(nativeEvent.contentOffset.x / width));
  return (
    <View
      testID="indications-grid"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <ScrollView
          testID="indications-grid-pages"
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={100}
          // Browsers don't call `onMomentumScrollEnd`.
          onScroll={followSwipe}
          onMomentumScrollEnd={followSwipe}
        >
          {offsets.map((pageOffset, page) => (
            <View key={`page-${page}`} style={{ width }}>
              <IndicationsGridPage
                {...pageProps}
                items={items.slice(pageOffset, pageOffset + PAGE_SIZE)}
                pageOffset={pageOffset}
                testID={`indications-grid-page-${page}`}
              />
            </View>
          ))}
        </ScrollView>
      )}
      <PageIndicators
        numPages={offsets.length}
        currentPage={currentPage}
        style={styles.dots}
        indicatorStyle={styles.dot}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  content: { paddingVertical: Spacing.SMALL },
  dots: { justifyContent: 'center', gap: Spacing.EXTRA_SMALL },
  dot: { width: 50, height: 6, borderRadius: 3 },
});
