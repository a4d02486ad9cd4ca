/*
 * Shows a page in an incognito native web view, with the caller's own loading and error views, and
 * gives the parent a handle to go back.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export function WebPage({
  ref,
  uri,
  loadingView,
  errorView,
  onMessage = () => {},
  ...props
}: WebPageProps) {
  const view = useRef<WebView>(null);
  // The ref is read at the time of the call, so `goBack` does nothing while no web view is
  // mounted.
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  return (
    <WebView
      {...props}
      ref={view}
      source={{ uri }}
      incognito
      contentInsetAdjustmentBehavior="automatic"
      startInLoadingState
      renderLoading={() => <>{loadingView}</>}
      renderError={() => <>{errorView}</>}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      style={{ flex: 1 }}
    />
  );
}
