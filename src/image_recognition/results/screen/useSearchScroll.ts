import type { FlashListRef } from '@shopify/flash-list';
import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { Spacing } from '@/ui/theme/Spacing';

type ScrollingList = Pick<FlashListRef<unknown>, 'scrollToOffset' | 'clearLayoutCacheOnUpdate'>;

/** What the result list needs to scroll the search field to the top. */
export interface SearchScroll {
  list: ScrollingList | null;
  listRef: (list: ScrollingList | null) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  minContentHeight: number;
}

/** Scrolls the search field to the top of the list, so that the results below it are visible. */
export function useSearchScroll() {
  const [list, setList] = useState<ScrollingList | null>(null);
  const [listHeight, setListHeight] = useState(0);
  const [searchTop, setSearchTop] = useState(0);
  const scroll: SearchScroll = {
    list,
    listRef: setList,
    onLayout: whileShown(({ height }) => setListHeight(height)),
    // Leaves enough height for the field to stay at the top, even with few results.
    minContentHeight: searchTop + listHeight,
  };
  // Waits a moment: otherwise the second of two quick taps would hit another control.
  const showSearch = useDebounce<void>(() =>
    // Without animation, because typing would stop it.
    list?.scrollToOffset({ offset: searchTop - Spacing.SMALL, animated: false }),
  );
  return {
    scroll,
    placeSearch: whileShown(({ y }) => setSearchTop(y)),
    showSearch,
  };
}

/** Ignores the sizes of 0 that a browser reports while another screen covers the list. */
const whileShown =
  (takeLayout: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) takeLayout(nativeEvent.layout);
  };
