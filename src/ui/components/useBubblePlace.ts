import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import {
  getBubblePlace,
  type Placement,
  type Rectangle,
  type Size,
} from '@/ui/components/getBubblePlace';

interface BubbleOptions {
  /** The distance between the control and its bubble. */
  gap?: number;
  /** Added to the control's measured top if the bubble's window starts higher up. */
  shift?: number;
}

/** Measures a control and its bubble and places the bubble beside the control. */
export function useBubblePlace(placement: Placement, { gap, shift = 0 }: BubbleOptions = {}) {
  const anchor = useRef<View>(null);
  const layer = useRef<View>(null);
  const request = useRef(0);
  const [places, setPlaces] = useState<{ anchor: Rectangle; layer: Size }>();
  const [bubble, setBubble] = useState<Size>();

  /** Measures on the next frame, when the layout is finished. */
  const measureAnchor = useCallback(() => {
    cancelAnimationFrame(request.current);
    request.current = requestAnimationFrame(() =>
      anchor.current?.measureInWindow((x, y, width, height) =>
        // The host may show a title bar above the layer, in the same window.
        layer.current?.measureInWindow((layerX, layerY, layerWidth, layerHeight) =>
          setPlaces({
            anchor: { x: x - layerX, y: y - layerY + shift, width, height },
            layer: { width: layerWidth, height: layerHeight },
          }),
        ),
      ),
    );
  }, [shift]);
  useEffect(() => () => cancelAnimationFrame(request.current), []);

  const measureBubble = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setBubble((known) =>
      known && Math.abs(known.width - width) < 1 && Math.abs(known.height - height) < 1
        ? known
        : { width, height },
    );
  };

  return {
    anchor,
    layer,
    measureAnchor,
    measureBubble,
    /** Undefined until everything is measured. */
    place: places && bubble && getBubblePlace(placement, places.anchor, bubble, places.layer, gap),
  };
}
