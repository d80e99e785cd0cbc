import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageViewHandle {
  /** Runs the script in the page that is open. */
  inject(script: string): void;
}

export interface PageViewProps {
  ref?: Ref<PageViewHandle>;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the web, in https or on this machine. */
  address: string;
  /** From 0 to 1, of each page that loads. */
  onProgress: (progress: number) => void;
  /** With the page's real address: the server may have led elsewhere. */
  onLoadEnd: (address: string) => void;
  /** What the page posts to `ReactNativeWebView`, with the address of that page. */
  onMessage: (text: string, address: string) => void;
  onError: (description: string) => void;
  onHttpError: (status: number, description: string) => void;
}
