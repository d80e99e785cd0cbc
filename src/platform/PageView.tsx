import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { getOrigin } from '@/platform/getOrigin';
import type { PageViewProps } from '@/platform/PageViewProps';

/** What a page inside the frame tells: that it has loaded, or what it posts to the module. */
type FrameMessage = { loaded: { address: string; status: number } } | { posted: string };

/**
 * A frame takes no script and tells neither its address nor its status. So the page has to report
 * both and to run what it is sent, as the stand-in servers' pages do.
 */
export function PageView(props: PageViewProps) {
  const { ref, testID, style, address, onProgress } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const shownAddress = useRef('');

  useImperativeHandle(ref, () => ({
    inject: (script) =>
      // Whatever page has come in the meantime must not read the script.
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
