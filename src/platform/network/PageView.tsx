import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { getOrigin } from '@/platform/network/getOrigin';
import type { PageViewProps } from '@/platform/network/PageViewProps';

/** A message of the page inside the frame: that it has loaded, or a text for the module. */
type FrameMessage = { loaded: { address: string; status: number } } | { posted: string };

/**
 * A browser's frame runs no script of ours and hides its address and status. So the page has to report
 * both itself and to run the scripts that it receives, as the stand-in servers' pages do.
 */
export function PageView(props: PageViewProps) {
  const { ref, testID, style, address, onProgress } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const shownAddress = useRef('');

  useImperativeHandle(ref, () => ({
    inject: (script) =>
      // With the address, no other page can read the script if the frame has moved on.
      frame.current?.contentWindow?.postMessage(script, getOrigin(shownAddress.current) ?? address),
  }));

  useEffect(() => {
    if (typeof document === 'undefined') return;
    const receive = ({ source, origin, data }: MessageEvent<FrameMessage>) => {
      if (source !== frame.current?.contentWindow) return;
      if ('posted' in data) {
        props.onMessage(data.posted, origin);
        return;
      }
      const { status } = data.loaded;
      shownAddress.current = data.loaded.address;
      if (status >= 400) props.onHttpError(status, 'The page answered so');
      props.onLoadEnd(data.loaded.address);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  return (
    <View testID={testID} style={style}>
      {/* Where there is no page, as in most tests, nothing is drawn. */}
      {typeof document !== 'undefined' && (
        <iframe
          ref={frame}
          title={address}
          src={address}
          style={{ flex: 1, border: 'none' }}
          onLoad={() => onProgress(1)}
        />
      )}
    </View>
  );
}
