import type { ReactNode, Ref } from 'react';

export interface WebPageHandle {
  goBack(): void;
}

export interface WebPageState {
  url: string;
  loading: boolean;
  canGoBack: boolean;
}

/** An embedded web page that keeps no data after it closes. */
export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  uri: string;
  /** Rendered until the first page has loaded. */
  loadingView: ReactNode;
  /** Rendered when a page fails to load. */
  errorView: ReactNode;
  onNavigationStateChange?: (state: WebPageState) => void;
  /** Receives the messages that the page posts. */
  onMessage?: (message: string) => void;
  userAgent?: string;
  /** Runs before each page's own scripts. */
  injectedJavaScriptBeforeContentLoaded?: string;
}
