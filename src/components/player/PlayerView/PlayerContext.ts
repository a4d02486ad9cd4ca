import { createContext, useContext, useSyncExternalStore } from 'react';
import type { Playback, PlaybackState } from './playback/createPlayback';
import type { EmitEvent, PlayerViewInputs } from './types';
import type { ChosenView } from './useSpeedAndZoom';

export interface Player extends PlayerViewInputs {
  playback: Playback;
  choices: ChosenView;
  emit: EmitEvent;
  size: { width: number; height: number };
  /** Inline on a phone, or in a narrow column, where the controls are smaller. */
  isCompact: boolean;
}

export const PlayerContext = createContext<Player | null>(null);

export function usePlayer() {
  const player = useContext(PlayerContext);
  if (!player) throw new Error('usePlayer() must be used inside the player view');
  return player;
}

/** True around components that are transparent, and rendered for screen readers only. */
export const FadedContext = createContext(false);

const FADED_UPDATE_INTERVAL = 10_000;

function subscribeWhileFaded(onChange: () => void) {
  const timer = setInterval(onChange, FADED_UPDATE_INTERVAL);
  return () => clearInterval(timer);
}

/** Re-renders when the selected value changes, so `select` must not build an object. */
export function usePlaybackState<Value>(select: (state: PlaybackState) => Value) {
  const { subscribe, getState } = usePlayer().playback;
  const isFaded = useContext(FadedContext);
  return useSyncExternalStore(isFaded ? subscribeWhileFaded : subscribe, () => select(getState()));
}
