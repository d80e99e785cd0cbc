import { useCallback, useEffect, useRef, type RefObject } from 'react';
import type { FlatList } from 'react-native';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

/** Scrolls the active tab to the middle: at first without an animation, later with one. */
export function useScrollToActiveTab(
  list: RefObject<FlatList<TabEntry> | null>,
  entries: readonly TabEntry[],
  activeTab?: string,
) {
  const hasScrolled = useRef(false);

  const scroll = useCallback(
    (animated: boolean) => {
      const index = entries.find(({ key }) => key === activeTab)?.index;
      if (index === undefined) return;
      if (index in entries) {
        list.current?.scrollToIndex({ index, viewPosition: 0.5, animated });
      } else {
        // eslint-disable-next-line no-console
        console.log(`Tab scrollToIndex fail for index: ${index}`);
      }
    },
    [list, entries, activeTab],
  );

  useEffect(() => {
    if (hasScrolled.current) scroll(true);
  }, [scroll]);

  const triggerInitialScroll = () => {
    scroll(false);
    hasScrolled.current = true;
  };

  return { triggerInitialScroll };
}
