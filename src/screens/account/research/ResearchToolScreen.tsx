import { LoadedPage } from '@/components/LoadedPage';
import { Page } from '@/components/Page';
import { useParams } from '@/session/navigator';

interface Tool {
  url: string;
  title: string;
}

declare module '@/session/routes' {
  interface RouteParams {
    DetailWebView: Tool;
    DetailWebViewUser: Tool;
  }
}

/** One of the platform's web tools. */
export function ResearchToolScreen() {
  const { url, title } = useParams('DetailWebView');
  const name = title || 'Calculator';
  return (
    <Page title={name}>
      <LoadedPage title={name} source={url ? { uri: url } : undefined} />
    </Page>
  );
}
