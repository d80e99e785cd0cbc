import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import { useItemLayouts } from '@/image_recognition/camera/controls/protocol/useItemLayouts';
import { useScrollModeGuard } from '@/image_recognition/camera/controls/protocol/useScrollModeGuard';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { useLatest } from '@/ui/hooks/useLatest';

interface ModeScrollSnap {
  cameraMode: ModeEntry[];
  availableCount: number;
  protocol: PhotoMode;
  onChange: (mode: PhotoMode) => void;
  /** Whether a mode is chosen when the strip stops on it. */
  canChangeOnSnap: (mode: PhotoMode) => boolean;
}

interface SnapOptions {
  changeMode?: boolean;
  animate?: boolean;
}

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const NO_OFFSETS: number[] = [];

/** The index of the nearest offset; of two equally near ones, the first. */
export const findNearest = (offsets: number[], position: number): number =>
  offsets.reduce(
    (nearest, offset, index) =>
      Math.abs(offset - position) < Math.abs(offsets[nearest] - position) ? index : nearest,
    0,
  );

/**
 * Keeps the current mode in the middle of a strip, and chooses the mode on which the strip stops.
 */
export function useModeScrollSnap({
  cameraMode,
  availableCount,
  protocol,
  onChange,
  canChangeOnSnap,
}: ModeScrollSnap) {
  const scrollRef = useRef<ScrollView>(null);
  /** The scroll position at which the strip stands or to which it is moving. */
  const position = useRef(0);
  const [containerWidth, setContainerWidth] = useState(0);
  const [isReady, setIsReady] = useState(false);
  const { layouts, onItemLayout } = useItemLayouts(availableCount);
  const { isScrolling, isPressing, cameraModeRef, onScrollBeginDrag, onPressBegin, endScroll } =
    useScrollModeGuard(cameraMode);
  const latest = useLatest({ onChange, canChangeOnSnap });

  const offsets = useMemo(() => {
    const measured = layouts.filter((layout) => layout !== undefined);
    if (containerWidth === 0 || measured.length < layouts.length) return NO_OFFSETS;
    return measured.map(({ x, width }) => Math.round(x + width / 2 - containerWidth / 2));
  }, [containerWidth, layouts]);

  const scrollTo = useCallback((x: number, animated: boolean) => {
    position.current = x;
    scrollRef.current?.scrollTo({ x, animated });
  }, []);

  useEffect(() => {
    if (isPressing.current || isScrolling.current || offsets.length === 0) return;
    const offset = offsets[cameraModeRef.current.findIndex(({ id }) => id === protocol)];
    if (offset !== undefined) scrollTo(offset, false);
    const frame = requestAnimationFrame(() => setIsReady(true));
    return () => cancelAnimationFrame(frame);
  }, [cameraModeRef, isPressing, isScrolling, offsets, protocol, scrollTo]);

  const onPressMode = useCallback(
    (index: number, id: PhotoMode) => {
      const offset = offsets[index];
      // A strip that is already there doesn't move, and only the end of a movement ends the press.
      if (offset !== undefined && offset !== position.current) onPressBegin();
      latest.current.onChange(id);
      if (offset !== undefined) scrollTo(offset, true);
    },
    [latest, offsets, onPressBegin, scrollTo],
  );

  /** Handles the end of a drag or, with `changeMode`, the end of the strip's movement. */
  const handleSnap = useCallback(
    ({ nativeEvent }: ScrollEvent, { changeMode = false, animate = true }: SnapOptions = {}) => {
      if (!endScroll(changeMode) || offsets.length === 0) return;

      position.current = Math.round(nativeEvent.contentOffset.x);
      const nearest = findNearest(offsets, position.current);
      const mode = cameraModeRef.current[nearest]?.id;
      if (changeMode && mode && latest.current.canChangeOnSnap(mode)) latest.current.onChange(mode);
      scrollTo(offsets[nearest], animate);
    },
    [cameraModeRef, endScroll, latest, offsets, scrollTo],
  );

  const onContainerLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setContainerWidth(Math.round(nativeEvent.layout.width)),
    [],
  );

  return {
    scrollRef,
    offsets,
    isReady,
    containerWidth,
    handleSnap,
    onContainerLayout,
    onItemLayout,
    onPressMode,
    onScrollBeginDrag,
  };
}
