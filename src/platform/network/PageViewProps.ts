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
  /** The page's address: of https, or of this machine. */
  address: string;
  /** Called while a page loads, with its progress from 0 to 1. */
  onProgress: (progress: number) => void;
  /** Called with the loaded page's address, to which the server may have redirected. */
  onLoadEnd: (address: string) => void;
  /**
   * Called with each text that the page posts to `ReactNativeWebView`, and with the page's address.
   */
  onMessage: (text: string, address: string) => void;
  onError: (description: string) => void;
  onHttpError: (status: number, description: string) => void;
}
