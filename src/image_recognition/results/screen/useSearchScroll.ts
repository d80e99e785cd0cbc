import type { FlashListRef } from '@shopify/flash-list';
import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { Spacing } from '@/ui/theme/Spacing';

type ScrollingList = Pick<FlashListRef<unknown>, 'scrollToOffset' | 'clearLayoutCacheOnUpdate'>;

/** What the result list needs so that the search field can be scrolled to its top. */
export interface SearchScroll {
  list: ScrollingList | null;
  listRef: (list: ScrollingList | null) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  minContentHeight: number;
}

/** Brings the search field to the top of the list: the hits would lie below the fold. */
export function useSearchScroll() {
  const [list, setList] = useState<ScrollingList | null>(null);
  const [listHeight, setListHeight] = useState(0);
  const [searchTop, setSearchTop] = useState(0);
  const scroll: SearchScroll = {
    list,
    listRef: setList,
    onLayout: whileShown(({ height }) => setListHeight(height)),
    // Few hits would let the field slip down again.
    minContentHeight: searchTop + listHeight,
  };
  // Later than the focus: the second of two quick taps would hit what the field has left behind.
  const showSearch = useDebounce<void>(() =>
    // Typing would stop a smooth scroll.
    list?.scrollToOffset({ offset: searchTop - Spacing.SMALL, animated: false }),
  );
  return {
    scroll,
    placeSearch: whileShown(({ y }) => setSearchTop(y)),
    showSearch,
  };
}

/** A browser takes all size from a screen below another, and the list would lose its place. */
const whileShown =
  (takeLayout: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) takeLayout(nativeEvent.layout);
  };
