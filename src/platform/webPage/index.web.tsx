import { type CSSProperties, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebPageProps } from './types';

const fill: CSSProperties = { flex: 1, width: '100%', border: 0, background: '#ffffff' };

// Isolates the page's cookies and storage, and discards them on close.
const incognitoProps = { credentialless: '' };

/**
 * A cross-origin iframe reports neither its URL nor errors, and supports no injected script,
 * messages or custom user agent.
 */
export function WebPage({
  ref,
  uri,
  loadingView,
  errorView,
  onNavigationStateChange,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isOnline] = useState(() => navigator.onLine);
  const [hasLoaded, setHasLoaded] = useState(false);
  /** The number of history entries before the next page to load. */
  const historyDepth = useRef(0);

  const goBack = () => {
    if (!frame.current) return;
    if (getFrameUrl(frame.current)) {
      historyDepth.current -= 2;
      frame.current.contentWindow?.history.back();
    } else {
      historyDepth.current = 0;
      frame.current.src = uri;
    }
  };
  useImperativeHandle(ref, () => ({ goBack }));

  if (!isOnline) return errorView;
  return (
    <View style={{ flex: 1 }}>
      <iframe
        {...incognitoProps}
        ref={frame}
        src={uri}
        title={uri}
        // Top navigation is left out, so that the page cannot replace the app.
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        style={{ ...fill, visibility: hasLoaded ? 'visible' : 'hidden' }}
        onLoad={({ currentTarget }) => {
          const url = getFrameUrl(currentTarget) ?? uri;
          onNavigationStateChange?.({ url, loading: false, canGoBack: historyDepth.current > 0 });
          historyDepth.current += 1;
          setHasLoaded(true);
        }}
      />
      {!hasLoaded && loadingView}
    </View>
  );
}

/** Only same-origin pages expose their URL. */
function getFrameUrl(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
