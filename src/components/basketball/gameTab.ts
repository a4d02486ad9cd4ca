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
