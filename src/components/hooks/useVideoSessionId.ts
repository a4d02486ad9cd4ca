import { useEffect } from 'react';
import { NavigationState } from '@/navigation';

/** Keeps a video session registered as open for as long as the component is mounted. */
export function useVideoSessionId(sessionId?: string) {
  useEffect(() => {
    if (!sessionId) return;
    NavigationState.addSessionId(sessionId);
    return () => NavigationState.removeSessionId(sessionId);
  }, [sessionId]);
}
