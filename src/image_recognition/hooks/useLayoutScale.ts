import { useCallback, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** Measures two layouts. `scale` is the size of the first in percent of the second, at most 100. */
export function useLayoutScale() {
  const [first, setFirst] = useState<Size>();
  const [second, setSecond] = useState<Size>();

  const handleFirstLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setFirst(nativeEvent.layout),
    [],
  );
  const handleSecondLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setSecond(nativeEvent.layout),
    [],
  );

  const scale = useMemo((): Size | undefined => {
    if (!first || !second) return undefined;
    return {
      width: getShare(first.width, second.width),
      height: getShare(first.height, second.height),
    };
  }, [first, second]);

  return { scale, handleFirstLayout, handleSecondLayout };
}

/** Some phones first report a layout without a size; the share is 100 percent then. */
const getShare = (part: number, whole: number) =>
  whole > 0 ? Math.min((part / whole) * 100, 100) : 100;
