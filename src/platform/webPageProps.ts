import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageSource = { uri: string } | { html: string };

export interface WebPageHandle {
  /** Back to the page before; false where there is none. */
  goBack: () => boolean;
  /** Reaches the page as a "message" event of its window, with the text as `data`. */
  send: (text: string) => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  source?: WebPageSource;
  /** The page's name for screen readers. */
  title: string;
  /** Every start is followed by an end, also when the page cannot be loaded. */
  onLoadStart?: (url: string) => void;
  onLoadEnd?: () => void;
  /** Asked before a page is left for another; false keeps the present one. */
  shouldOpen?: (url: string) => boolean;
  /** A text that the page sent with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  /** Stands in the place of a page that cannot be loaded. Browsers tell of none. */
  Lost?: (props: { tryAgain: () => void }) => ReactNode;
  scrollEnabled?: boolean;
  /** The page of another party, which gets nothing of the phone's files. */
  isOutside?: boolean;
  /** A drawing that comes with the app: it runs no script but its own, and has nothing that takes the focus. */
  isPicture?: boolean;
  style?: StyleProp<ViewStyle>;
}
