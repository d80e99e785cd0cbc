import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SideLinesGuideOverlay } from '@/image_recognition/camera/controls/guides/SideLinesGuideOverlay';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { Spacing } from '@/ui/theme/Spacing';

interface GuideLinesProps {
  orientation?: ScreenOrientation;
}

/** Marks the sides of the shelf module in the picture. */
export function GuideLines({ orientation = ScreenOrientation.PORTRAIT }: GuideLinesProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const isPortrait = orientation === ScreenOrientation.PORTRAIT;
  const strokeWidth = isPortrait ? 3 : 4;

  const measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { width, height } = nativeEvent.layout;
    setSize((known) =>
      known.width === width && known.height === height ? known : { width, height },
    );
  };
  return (
    <Animated.View
      // A new view for each orientation lets the lines fade in again.
      key={orientation}
      entering={FadeIn.duration(200)}
      pointerEvents="none"
      style={{ flex: 1 }}
      onLayout={measure}
    >
      <SideLinesGuideOverlay
        isPortrait={isPortrait}
        screen={size}
        margin={Spacing.LARGE + strokeWidth / 2}
        strokeWidth={strokeWidth}
        color="yellow"
      />
    </Animated.View>
  );
}
