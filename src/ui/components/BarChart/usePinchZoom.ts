import { useEffect, useMemo, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';

/** Lets two fingers stretch the content of a horizontal list. The left edge stays in place. */
export function usePinchZoom(least: number, most: number) {
  const [zoom, setZoom] = useState(1);
  const scrollView = useRef<ScrollView>(null);
  const place = useRef({ zoom: 1, offset: 0 });

  const gesture = useMemo(
    () =>
      Gesture.Simultaneous(
        Gesture.Pinch()
          .runOnJS(true)
          .onChange(({ scaleChange }) =>
            setZoom((current) => Math.min(Math.max(current * scaleChange, least), most)),
          ),
        Gesture.Native(),
      ),
    [least, most],
  );

  useEffect(() => {
    const offset = (place.current.offset * zoom) / place.current.zoom;
    place.current = { zoom, offset };
    scrollView.current?.scrollTo({ x: offset, animated: false });
  }, [zoom]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.current.offset = nativeEvent.contentOffset.x;
  };

  return { zoom, gesture, scrollView, onScroll };
}
