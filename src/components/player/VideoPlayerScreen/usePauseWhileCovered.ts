import { type RefObject, useEffect } from 'react';
import { useIsCovered } from '@/platform/navigation/useIsCovered';
import type { PlayerCommands } from '../PlayerView';

/** Pauses while another screen covers the player, such as the sign-up that a locked video needs. */
export function usePauseWhileCovered(
  componentId: string,
  player: RefObject<PlayerCommands | null>,
  videoId: string | undefined,
) {
  const isCovered = useIsCovered(componentId);
  // biome-ignore lint/correctness/useExhaustiveDependencies(videoId): each video has its own player
  useEffect(() => {
    if (!isCovered || !player.current?.isPlaying()) return;
    player.current.pause();
    return () => player.current?.play();
  }, [isCovered, player, videoId]);
}
