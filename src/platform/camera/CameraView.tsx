import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { BrowserPicture } from '@/platform/camera/BrowserPicture';
import type { CameraViewProps } from '@/platform/camera/CameraSource';
import { captureBrowserPhoto, captureBrowserView } from '@/platform/camera/captureBrowserPicture';
import { getMagnification } from '@/platform/camera/getMagnification';

const QUALITY = 0.95;

export function CameraView(props: CameraViewProps) {
  const { ref, device, isActive, photoSize, zoom, exposure = 0 } = props;
  const { onStarted, onError, onLayout, style, testID } = props;
  const video = useRef<HTMLVideoElement>(null);
  const brightness = 1 + exposure / (2 * (device.maxExposure ?? 1));

  useImperativeHandle(ref, () => {
    const getCapture = () => {
      if (!video.current) throw new Error('The camera has not started');
      const magnification = getMagnification(device, zoom?.get());
      return { video: video.current, size: photoSize, magnification, brightness, quality: QUALITY };
    };
    return {
      takePhoto: async () => captureBrowserPhoto(getCapture()),
      takeSnapshot: async ({ quality = 100 } = {}) => {
        const size = { width: photoSize.height, height: photoSize.width };
        return captureBrowserView({ ...getCapture(), size, quality: quality / 100 });
      },
      focus: async () => {},
    };
  }, [device, zoom, photoSize, brightness]);

  return (
    <View style={style} onLayout={onLayout} testID={testID}>
      {/* Where there is no page, as in most tests, nothing is drawn. */}
      {typeof document !== 'undefined' && (
        <BrowserPicture
          video={video}
          device={device}
          isActive={isActive}
          zoom={zoom}
          brightness={brightness}
          onStarted={onStarted}
          onError={onError}
        />
      )}
    </View>
  );
}
