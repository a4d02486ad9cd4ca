import { type RefObject, useRef } from 'react';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { navigation } from '@/platform/navigation';
import type { VideoPlayerHandle } from '../VideoPlayer';

/**
 * Pauses while another screen covers the player, such as the sign-up that a locked video needs.
 * Returns the function that must learn of every pause.
 */
export function usePauseWhileCovered(
  componentId: string,
  player: RefObject<VideoPlayerHandle | null>,
) {
  const isPaused = useRef(false);
  const resumesOnReturn = useRef(false);

  useScreenEvents(componentId, {
    didDisappear() {
      // A player that is closing has already left its modal.
      if (isPaused.current || !navigation.isInModal(componentId)) return;
      resumesOnReturn.current = true;
      player.current?.pause();
    },
    didAppear() {
      if (resumesOnReturn.current) player.current?.play();
      resumesOnReturn.current = false;
    },
  });

  return (event: { isPaused: boolean }) => {
    isPaused.current = event.isPaused;
  };
}
