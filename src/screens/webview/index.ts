import { WebViewScreen } from './WebViewScreen';

export const screens = { WebView: WebViewScreen };
