import { type RefObject, useRef } from 'react';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { navigation } from '@/platform/navigation';
import type { PlayerCommands } from '../PlayerView';

/** Pauses while another screen covers the player, such as the sign-up that a locked video needs. */
export function usePauseWhileCovered(
  componentId: string,
  player: RefObject<PlayerCommands | null>,
) {
  const resumesOnReturn = useRef(false);

  useScreenEvents(componentId, {
    didDisappear() {
      // A player that is closing has already left its modal.
      if (!player.current?.isPlaying() || !navigation.isInModal(componentId)) return;
      resumesOnReturn.current = true;
      player.current.pause();
    },
    didAppear() {
      if (resumesOnReturn.current) player.current?.play();
      resumesOnReturn.current = false;
    },
  });
}
