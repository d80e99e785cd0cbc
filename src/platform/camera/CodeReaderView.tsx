import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BrowserPicture } from '@/platform/camera/BrowserPicture';
import { getBrowserPhone } from '@/platform/browserPhone';
import type { CodeReaderViewProps } from '@/platform/camera/CameraSource';

/** The time between two pictures that are searched for codes. */
const INTERVAL_MS = 100;

export function CodeReaderView({
  device,
  isActive,
  codeTypes,
  onCodesRead,
  style,
}: CodeReaderViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef({ codeTypes, onCodesRead });
  useEffect(() => {
    latest.current = { codeTypes, onCodesRead };
  });
  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(() => {
      const code = getBrowserPhone().shownCode;
      if (code && latest.current.codeTypes.includes(code.type)) latest.current.onCodesRead([code]);
    }, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isActive]);

  return (
    <View style={style}>
      {typeof document !== 'undefined' && (
        <BrowserPicture video={video} device={device} isActive={isActive} />
      )}
    </View>
  );
}
