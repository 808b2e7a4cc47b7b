import type { ReactNode } from 'react';

export interface WebViewProps {
  url?: string;
  title?: string;
  /** An inline page, shown instead of `url`. */
  html?: string;
  openURLsInBrowser?: string[];
  handleURLsfromBrowser?: string[];
  handleURL?: (fragment: string) => void;
  showNavigationBar?: boolean;
  navigation?: { goBack: () => void };
  children?: ReactNode;
}

export const WebViewComponent = (_: WebViewProps) => null;
