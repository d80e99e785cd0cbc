import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { PageViewProps } from '@/platform/network/PageViewProps';
import { serviceUrl } from '@/platform/network/serviceUrl';

/** Pages load only over https or from this machine; empty frames within them are allowed. */
const isSafe = (address: string): boolean =>
  /^(https:|about:)/i.test(address) || serviceUrl('http', address) === address;

export function PageView({
  ref,
  testID,
  style,
  address,
  onProgress,
  onLoadEnd,
  onMessage,
  onError,
  onHttpError,
}: PageViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    inject: (script) => view.current?.injectJavaScript(script),
  }));

  return (
    <WebView
      ref={view}
      testID={testID}
      style={style}
      source={{ uri: address }}
      javaScriptEnabled
      mixedContentMode="never"
      // An address outside this list would open in the phone's browser instead of being refused.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isSafe(url)}
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd(nativeEvent.url)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      onHttpError={({ nativeEvent }) =>
        onHttpError(nativeEvent.statusCode, nativeEvent.description)
      }
    />
  );
}
