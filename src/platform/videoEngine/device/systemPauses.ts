import { Platform } from 'react-native';
import type { ReactVideoEvents } from 'react-native-video';
import { appState } from '@/platform/appState';
import type { Session } from '../Session';
import type { AdWatch } from './adEvents';

/** A player that stops may be about to report buffering or the end instead of a pause. */
const SYSTEM_PAUSE_DELAY = 500;
/** iOS plays for a moment when the speed of a paused player changes. */
const SYSTEM_PLAY_DELAY = 500;

/** In the background the library stops most videos, and it resumes them when the app returns. */
export const isStoppedInBackground = ({ state, source }: Session) =>
  appState.current() === 'background' && !state.isPictureInPicture && !source.isAudioOnly;

/**
 * Keeps the session in line with a player that pauses or plays by itself: for a phone call, from
 * the lock screen or the picture-in-picture window, or because another app plays.
 */
export function followSystemPauses(session: Session, ads: AdWatch) {
  let isPlaying = false;
  let isSeeking = false;
  /** Another app, such as a phone call, took the audio and will return it. */
  let isInterrupted = false;
  /** When the player began to play although the session is paused. */
  let systemPlayAt: number | undefined;
  let pauseTimer: ReturnType<typeof setTimeout> | undefined;

  function watchForPause() {
    clearTimeout(pauseTimer);
    if (!isPlaying) pauseTimer = setTimeout(pauseIfStopped, SYSTEM_PAUSE_DELAY);
  }

  function pauseIfStopped() {
    const { status, isPaused, isBuffering } = session.state;
    if (status !== 'ready' || isPaused || isBuffering || isStoppedInBackground(session)) return;
    // iOS stops its player for the length of a seek, and ahead of an ad.
    if (isSeeking || ads.isInBreak) return;
    if (ads.isAdLoaded) ads.startBreak();
    else session.handle.pause();
  }

  /** Android refuses to play during a phone call, without an event. */
  function checkPlaying() {
    if (Platform.OS === 'android') watchForPause();
  }

  // A picture-in-picture window that was paused or closed leaves Android's player paused.
  const stopWatchingApp = appState.onChange(state => state === 'active' && checkPlaying());

  const events = {
    onPlaybackStateChanged(data) {
      ({ isPlaying } = data);
      systemPlayAt = isPlaying && session.state.isPaused ? Date.now() : undefined;
      if (isPlaying) {
        isSeeking = false;
        isInterrupted = false;
      }
      if (data.isSeeking) clearTimeout(pauseTimer);
      else watchForPause();
    },
    onAudioBecomingNoisy: () => session.handle.pause(),
    // Android plays on during a phone call, unlike iOS.
    onAudioFocusChanged({ hasAudioFocus }) {
      if (hasAudioFocus) {
        if (isInterrupted) session.handle.play();
      } else if (!session.state.isPaused) {
        session.handle.pause();
        isInterrupted = true;
      }
    },
  } satisfies ReactVideoEvents;

  return {
    events,
    checkPlaying,
    /** Called with progress, because Android runs no timers in picture-in-picture. */
    playIfStarted() {
      if (systemPlayAt === undefined || Date.now() - systemPlayAt < SYSTEM_PLAY_DELAY) return;
      systemPlayAt = undefined;
      session.handle.play();
    },
    setSeeking(value: boolean) {
      isSeeking = value;
    },
    get isPlaying() {
      return isPlaying;
    },
    get isSeeking() {
      return isSeeking;
    },
    stop() {
      stopWatchingApp();
      clearTimeout(pauseTimer);
    },
  };
}
