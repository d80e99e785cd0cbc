import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps, type ViewProps } from 'react-native';
import type { ScrollEvent } from '@/image_recognition/camera/controls/protocol/useModeScrollSnap';

interface CameraProtocolScrollProps {
  testID: string;
  scroll: {
    ref: Ref<ScrollView>;
    opacity: number;
    pointerEvents: ViewProps['pointerEvents'];
    contentOffset?: ScrollViewProps['contentOffset'];
  };
  /** The scroll positions at which the strip stops. */
  offsets: number[];
  /** Whether the strip moves smoothly to the nearest entry after a fling. */
  shouldAnimate: boolean;
  handleSnap: (event: ScrollEvent, options: { changeMode: boolean; animate: boolean }) => void;
  onScrollBeginDrag: () => void;
  children: ReactNode;
}

/** A horizontal strip that always stops with an entry in its middle. */
export function CameraProtocolScroll({
  testID,
  scroll: { ref, opacity, pointerEvents, contentOffset },
  offsets,
  shouldAnimate,
  handleSnap,
  onScrollBeginDrag,
  children,
}: CameraProtocolScrollProps) {
  return (
    <ScrollView
      ref={ref}
      horizontal
      testID={testID}
      accessibilityLabel={testID}
      pointerEvents={pointerEvents}
      style={{ opacity }}
      contentContainerStyle={styles.content}
      contentOffset={contentOffset}
      snapToOffsets={offsets}
      snapToAlignment="center"
      disableIntervalMomentum
      decelerationRate="normal"
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      onScrollBeginDrag={onScrollBeginDrag}
      onScrollEndDrag={(event) => handleSnap(event, { changeMode: false, animate: false })}
      onMomentumScrollEnd={(event) =>
        handleSnap(event, { changeMode: true, animate: shouldAnimate })
      }
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center' } });
