/*
 * Connects a session to playback in the browser, whose code is fetched as a separate chunk. A load
 * creates a playback with its own abort signal, an unload aborts it, and commands without a
 * current playback do nothing. The container and the options outlive a playback and are given to
 * the next one, so the container has to be set before the chunk is ready.
 */
import { lazyModule } from '@/utils/lazyModule';
import type { Driver } from '../driver';
import type { Session } from '../Session';
import type { Playback, PlaybackOptions } from './playback';

export const playbackChunk = lazyModule(() => import('./playback'));

/** Each load gets a playback of its own, so that nothing of a failed one lingers. */
export function createBrowserDriver(session: Session) {
  let container: HTMLElement | null = null;
  let options: PlaybackOptions | undefined;
  let playback: Playback | undefined;
  let loading: AbortController | undefined;

  const driver: Driver = {
    async load(request) {
      loading = new AbortController();
      // Kept locally, because a later load replaces the controller while this one still waits for
      // the chunk.
      const { signal } = loading;
      try {
        const { startPlayback } = await playbackChunk.load();
        if (signal.aborted || !container) return;
        playback = startPlayback(session, request, container, signal);
        if (options) playback.configure(options);
      } catch (error) {
        // After an unload nobody waits for this chunk, so its failure must not fail the session.
        if (!signal.aborted) session.fail({ kind: 'network', code: 'chunk', message: `${error}` });
      }
    },
    unload() {
      loading?.abort();
      playback = undefined;
    },
    setPaused: isPaused => playback?.setPaused(isPaused),
    seek: position => playback?.seek(position),
    selectAudioTrack: id => playback?.selectAudioTrack(id),
    selectInStreamTextTrack: id => playback?.selectInStreamTextTrack(id),
    setPictureInPicture: isActive => playback?.setPictureInPicture(isActive),
    skipAd: () => playback?.skipAd(),
    showAirPlayPicker: () => playback?.showAirPlayPicker(),
  };

  return {
    ...driver,
    setContainer(element: HTMLElement | null) {
      container = element;
    },
    configure(next: PlaybackOptions) {
      options = next;
      playback?.configure(next);
    },
  };
}
