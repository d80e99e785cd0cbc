import Animated from 'react-native-reanimated';
import { ZoomSelector } from '@/image_recognition/camera/controls/zoom/ZoomSelector';
import {
  useZoomSelectorV2,
  type ZoomSelectorV2Options,
} from '@/image_recognition/camera/v2/zoom/useZoomSelectorV2';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';

/** Lets the promoter choose the lens, if the protocol and the promoter's rights allow it. */
export function ZoomSelectorV2(options: ZoomSelectorV2Options) {
  const { animatedStyle, isVisible, pointerEvents, zoomSelectorProps } = useZoomSelectorV2(options);
  if (!isVisible) return null;
  return (
    <Animated.View
      testID={CameraScreenV2TestIds.zoomSelector}
      pointerEvents={pointerEvents}
      style={[{ alignItems: 'center', justifyContent: 'center' }, animatedStyle]}
    >
      <ZoomSelector {...zoomSelectorProps} />
    </Animated.View>
  );
}
