import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { WebViewComponent, type WebViewComponentProps } from '@/components/WebViewComponent';
import { familyChanged } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';

declare module '@/session/routes' {
  interface RouteParams {
    WebView:
      | (Pick<
          WebViewComponentProps,
          'url' | 'title' | 'openURLsInBrowser' | 'handleURLsfromBrowser' | 'handleURL' | 'showNavigationBar'
        > & {
          /** What is bought, sold or borrowed there stands in the family's reports too. */
          movesMoney?: boolean;
        })
      | undefined;
  }
}

export function WebViewScreen() {
  const { title, movesMoney, ...others } = useParams('WebView');
  useEffect(() => () => void (movesMoney && familyChanged()), [movesMoney]);
  return <WebViewComponent {...others} title={title || others.url} navigation={useNavigation()} />;
}
