import { useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { getCoverScale } from '@/platform/camera/getCoverScale';
import { getMagnification } from '@/platform/camera/getMagnification';
import type { Size } from '@/platform/pictures/ImageTransform';

interface BrowserPictureProps {
  video: RefObject<HTMLVideoElement | null>;
  device: CameraDevice;
  isActive: boolean;
  zoom?: SharedValue<number>;
  /** The picture's brightness; 1 leaves it as it is. */
  brightness?: number;
  onStarted?(): void;
  onError?(error: Error): void;
}

/** The browser's camera as a phone shows it: the picture stays level when the phone is turned. */
export function BrowserPicture(props: BrowserPictureProps) {
  const { video, device, isActive, zoom, brightness = 1, onStarted, onError } = props;
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 });
  const [size, setSize] = useState<Size>({ width: 4, height: 3 });
  const [turn, setTurn] = useState(() => getBrowserPhone().held.turn);
  useEffect(() => observeBrowserPhone(() => setTurn(getBrowserPhone().held.turn)), []);
  const latestOnError = useRef(onError);
  useEffect(() => {
    latestOnError.current = onError;
  });
  useEffect(() => {
    const element = video.current;
    if (!isActive || !element) return;
    return playCamera(element, (error) => latestOnError.current?.(error));
  }, [isActive, video]);

  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ scale: getMagnification(device, zoom?.value) }],
  }));
  const scale = getCoverScale(size, room, turn);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout);
  return (
    <View style={styles.room} onLayout={measure}>
      <Animated.View style={[styles.picture, zoomStyle]}>
        <video
          ref={video}
          muted
          playsInline
          style={{
            position: 'absolute',
            left: (room.width - size.width * scale) / 2,
            top: (room.height - size.height * scale) / 2,
            width: size.width * scale,
            height: size.height * scale,
            transform: `rotate(${turn}deg)`,
            filter: `brightness(${brightness})`,
          }}
          onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) =>
            setSize({ width: videoWidth, height: videoHeight })
          }
          onPlaying={onStarted}
        />
      </Animated.View>
    </View>
  );
}

/** Switches the browser's camera on. The returned function switches it off. */
function playCamera(video: HTMLVideoElement, onError: (error: Error) => void): () => void {
  let isWanted = true;
  const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());
  const asked = navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1440 } },
  });
  asked
    .then(async (stream) => {
      if (!isWanted) return;
      video.srcObject = stream;
      await video.play();
    })
    .catch((error) => isWanted && onError(error));
  return () => {
    isWanted = false;
    video.srcObject = null;
    asked.then(stop, () => undefined);
  };
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: StyleSheet.absoluteFill,
});
