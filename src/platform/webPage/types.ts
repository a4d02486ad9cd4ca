import type { ReactNode, Ref } from 'react';

/** To drive the page that is shown. */
export interface WebPageHandle {
  goBack(): void;
}

export interface WebPageState {
  url: string;
  loading: boolean;
  canGoBack: boolean;
}

/** A page of the web inside the app, which keeps nothing when it closes. */
export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  uri: string;
  /** Stands there until the first page has come. */
  loadingView: ReactNode;
  /** Stands in place of a page that does not come. */
  errorView: ReactNode;
  onNavigationStateChange?: (state: WebPageState) => void;
  /** Takes what the page posts to the app. */
  onMessage?: (message: string) => void;
  userAgent?: string;
  /** Runs in each page before what the page brings itself. */
  injectedJavaScriptBeforeContentLoaded?: string;
}
