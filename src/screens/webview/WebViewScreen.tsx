import { useNavigation } from '@react-navigation/native';

import { WebViewComponent, type WebViewComponentProps } from '@/components/WebViewComponent';
import { useParams } from '@/session/navigator';

declare module '@/session/routes' {
  interface RouteParams {
    WebView:
      | Pick<
          WebViewComponentProps,
          'url' | 'title' | 'openURLsInBrowser' | 'handleURLsfromBrowser' | 'handleURL' | 'showNavigationBar'
        >
      | undefined;
  }
}

export function WebViewScreen() {
  const { title, ...others } = useParams('WebView');
  return <WebViewComponent {...others} title={title || others.url} navigation={useNavigation()} />;
}
