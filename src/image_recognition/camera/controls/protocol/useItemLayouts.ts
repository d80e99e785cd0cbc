import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface ItemLayout {
  x: number;
  width: number;
}

const createSlots = (count: number) => Array<ItemLayout | undefined>(count).fill(undefined);

/** The position and width of each entry of a strip, in whole points; undefined until measured. */
export function useItemLayouts(count: number) {
  const [layouts, setLayouts] = useState(() => createSlots(count));
  if (layouts.length !== count) setLayouts(createSlots(count));

  const onItemLayout = useCallback((index: number, { nativeEvent }: LayoutChangeEvent) => {
    const x = Math.round(nativeEvent.layout.x);
    const width = Math.round(nativeEvent.layout.width);
    setLayouts((current) => {
      const known = current[index];
      if (index >= current.length || (known?.x === x && known.width === width)) return current;
      return current.map((slot, position) => (position === index ? { x, width } : slot));
    });
  }, []);

  return { layouts, onItemLayout };
}
