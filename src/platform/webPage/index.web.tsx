import { type CSSProperties, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebPageProps } from './types';

const fill: CSSProperties = { flex: 1, width: '100%', border: 0, background: '#ffffff' };

// Keeps cookies and storage from what the browser has, and forgets them with the page.
const inPrivate = { credentialless: '' };

/**
 * A frame. A page of another host in it tells neither where it is nor that it failed, runs no
 * script of ours, posts nothing, and is sent the browser's own user agent.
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
  const [hasCome, setHasCome] = useState(false);
  /** How many pages will lie behind the next one to load. */
  const behindNext = useRef(0);

  const goBack = () => {
    if (!frame.current) return;
    if (addressOf(frame.current)) {
      behindNext.current -= 2;
      frame.current.contentWindow?.history.back();
    } else {
      behindNext.current = 0;
      frame.current.src = uri;
    }
  };
  useImperativeHandle(ref, () => ({ goBack }));

  if (!isOnline) return errorView;
  return (
    <View style={{ flex: 1 }}>
      <iframe
        {...inPrivate}
        ref={frame}
        src={uri}
        title={uri}
        // Without leave to take the whole window away from the app.
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        style={{ ...fill, visibility: hasCome ? 'visible' : 'hidden' }}
        onLoad={({ currentTarget }) => {
          const url = addressOf(currentTarget) ?? uri;
          onNavigationStateChange?.({ url, loading: false, canGoBack: behindNext.current > 0 });
          behindNext.current += 1;
          setHasCome(true);
        }}
      />
      {!hasCome && loadingView}
    </View>
  );
}

/** Known of pages of the app's own host only. */
function addressOf(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
