import { useEffect, useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';

export interface GameTabProps {
  gameId: ContentId;
  /** Paints the theme's background behind the tab. */
  withBackground?: boolean;
}

export function useTabStyle(withBackground = false) {
  const { background } = useRealm().theme.colors;
  return { flex: 1, backgroundColor: withBackground ? background : undefined };
}

/**
 * Calls `fetch` on mount and whenever it changes. Returns false until then, so that a tab does not
 * render stored data for one frame before its loader.
 */
export function useHasRequested(fetch: () => void) {
  const [called, setCalled] = useState<() => void>();
  useEffect(() => {
    fetch();
    setCalled(() => fetch);
  }, [fetch]);
  return called === fetch;
}
