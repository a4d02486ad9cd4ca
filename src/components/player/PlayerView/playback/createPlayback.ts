import { createRef } from 'react';
import { INITIAL_ENGINE_PROGRESS, INITIAL_ENGINE_STATE } from '@/platform/videoEngine/initialState';
import type {
  Ad,
  AdProgress,
  EngineEvent,
  EngineProgress,
  EngineSource,
  EngineState,
  VideoEngineHandle,
} from '@/platform/videoEngine/types';
import { isWatched, type PlayerSource, VideoPlayerError } from '@/services/player';
import { clamp } from '@/utils/clamp';
import { createSignal } from '@/utils/signal';
import type { AdInfo, EmitEvent, PlayerCommands, PlayNextRequest } from '../types';
import type { ChosenView } from '../useSpeedAndZoom';
import { createBeaconSender } from './beacons';
import { getReturnPosition, getStartPoint, type StartPoint, toEngineSource } from './engineSource';
import { dateToPosition, getTimeline, isAtLiveEdge, parseTimestamp } from './timeline';

/** A larger step between two progress reports is a seek, not time played. */
const MAX_PLAYED_STEP = 3;
const ABOUT_TO_END_SECONDS = 10;

const AD_EVENTS = {
  adStarted: 'onAdStarted',
  adPaused: 'onAdPause',
  adResumed: 'onAdResume',
  adEnded: 'onAdEnded',
} as const;

export interface PlaybackState extends EngineState {
  progress: EngineProgress;
  adProgress: AdProgress | null;
  /** The content has begun to play, from any of the video's sources. */
  hasStarted: boolean;
  /** The position that playback resumed at, for as long as a restart is on offer. */
  resumedAt: number | null;
  /** The backend's reason to stop playback. */
  refusal: VideoPlayerError | null;
  /** The video that was requested in place of this one, which plays on until it has loaded. */
  requestedId: string | null;
  /** The video has ended, and the next one follows unless the user cancels. */
  isNextDue: boolean;
}

const toAdInfo = ({ hasOwnControls: _, ...info }: Ad): AdInfo => info;

/**
 * The playback of one video: it turns the engine's reports into state, events and beacons. The
 * state lives outside React, so that progress re-renders only the components that select it.
 */
export function createPlayback(getSource: () => PlayerSource | undefined, emit: EmitEvent) {
  const engine = createRef<VideoEngineHandle>();
  const changes = createSignal<void>();
  const { isPaused = false, isNextDue = false, subtitles } = getSource()?.choices ?? {};
  let state: PlaybackState = {
    ...INITIAL_ENGINE_STATE,
    isPaused,
    progress: INITIAL_ENGINE_PROGRESS,
    adProgress: null,
    hasStarted: false,
    resumedAt: null,
    refusal: null,
    requestedId: null,
    isNextDue,
  };
  /** The latest progress of a source that was playing. */
  let lastPlayed: EngineProgress | undefined;
  let secondsSinceReport = 0;
  let isResumeChecked = false;
  let isAboutToEnd = false;
  let isAtEdge: boolean | undefined;
  let hasShownAd = false;
  let isClosed = false;
  let mayUrlHaveExpired = false;
  /** The chosen subtitles, which another source may have under another id. */
  let chosenSubtitles = subtitles;

  function update(change: Partial<PlaybackState>) {
    state = { ...state, ...change };
    changes.send();
  }

  const postBeacon = createBeaconSender((code, reason) => {
    if (isClosed || state.refusal) return;
    update({ ...INITIAL_ENGINE_STATE, isPaused: state.isPaused, refusal: code });
    emit('onVideoError', { error: { errorException: code, description: reason } });
  });

  function sendBeacon() {
    const source = getSource();
    if (source?.uri && !state.refusal) postBeacon(source, lastPlayed?.position);
  }

  function onStateChange(next: EngineState) {
    const wasPaused = state.isPaused;
    if (next.status === 'ready') {
      const track = next.textTracks.find(({ id }) => id === next.textTrackId);
      chosenSubtitles = track?.language || track?.label;
    }
    const playsAgain = next.status === 'ready' && (state.status === 'ended' || !next.isPaused);
    update({
      ...next,
      adProgress: next.ad === state.ad ? state.adProgress : null,
      isNextDue: state.isNextDue && !playsAgain,
    });
    if (next.isPaused === wasPaused) return;
    emit('onVideoPaused', { isPaused: next.isPaused });
    if (next.isPaused && lastPlayed) sendBeacon();
  }

  function onProgress(progress: EngineProgress) {
    const step = progress.position - state.progress.position;
    update({ progress });
    if (state.status === 'loading' || state.status === 'failed') return;
    if (state.isLive) reportLiveEdge(isAtLiveEdge(progress));
    if (!isResumeChecked) checkResume(progress);
    if (!state.hasStarted) return;
    lastPlayed = progress;
    if (step < 0 || step > MAX_PLAYED_STEP) emit('onPositionJump', toVideoProgress(progress));
    else if (step > 0 && !state.isPaused) countPlayed(step, progress);

    const wasAboutToEnd = isAboutToEnd;
    isAboutToEnd = !state.isLive && progress.duration - progress.position <= ABOUT_TO_END_SECONDS;
    if (isAboutToEnd && !wasAboutToEnd) emit('onVideoAboutToEnd');
  }

  function reportLiveEdge(isAtEdgeNow: boolean) {
    if (isAtEdgeNow !== isAtEdge) emit('onLiveEdgeChanged', { isAtLiveEdge: isAtEdgeNow });
    isAtEdge = isAtEdgeNow;
  }

  /** Only the stream's own duration tells for sure whether anything is left to resume. */
  function checkResume({ duration }: EngineProgress) {
    const source = getSource();
    if (!source || !duration) return;
    isResumeChecked = true;
    const { startPosition } = getStartPoint(source);
    if (!startPosition) return;
    if (isWatched(startPosition, duration)) engine.current?.seekTo(0);
    // After an interruption, such as a loss of network, the user expects no question.
    else if (!source.choices) update({ resumedAt: startPosition });
  }

  const toVideoProgress = ({ position, duration, date }: EngineProgress) => ({
    currentTime: position,
    duration: state.isLive ? Number.POSITIVE_INFINITY : duration,
    currentDate: date === null ? undefined : date / 1000,
  });

  function countPlayed(seconds: number, progress: EngineProgress) {
    const interval = getSource()?.progressUpdateInterval;
    secondsSinceReport += seconds;
    if (!interval || secondsSinceReport < interval) return;
    secondsSinceReport -= interval;
    emit('onVideoProgress', toVideoProgress(progress));
    sendBeacon();
  }

  function onEvent(event: EngineEvent) {
    switch (event.type) {
      case 'loaded':
        return emit('onVideoLoad');
      case 'started':
        if (state.hasStarted) return;
        update({ hasStarted: true });
        return emit('onVideoStart');
      case 'stalled':
        return emit('onVideoStalled');
      case 'ended':
        if (!state.isLive) lastPlayed = { ...state.progress, position: state.progress.duration };
        update({ isNextDue: true });
        sendBeacon();
        return emit('onVideoEnded');
      case 'error':
        // A live stream with an expired URL runs out of data.
        mayUrlHaveExpired =
          event.error.kind === 'source' || (state.hasStarted && event.error.code === 'timeout');
        // Even a missing manifest is a 500, because 404 signs the user out.
        return emit('onVideoError', {
          error: {
            errorException: VideoPlayerError.VIDEO_ERROR,
            description: event.error.message,
            errorString: `${event.error.kind} ${event.error.code}`,
          },
        });
      case 'behindLiveWindow':
        return emit('onBehindLiveWindowError');
      case 'adParametersRequired':
        return emit('onRequireAdParameters');
      default:
        hasShownAd = true;
        return emit(AD_EVENTS[event.type], toAdInfo(event.ad));
    }
  }

  function seekToPosition(position: number) {
    if (state.ad || Number.isNaN(position)) return;
    if (state.status === 'loading') return engine.current?.seekTo(position);
    const { start, end } = getTimeline(state.progress, getSource()?.limitedSeekableRange);
    update({ resumedAt: null });
    engine.current?.seekTo(clamp(position, start, end));
    emit('onVideoSeek');
  }

  const commands: PlayerCommands = {
    isPlaying: () => !state.isPaused && (state.status === 'loading' || state.status === 'ready'),
    play: () => engine.current?.play(),
    pause: () => engine.current?.pause(),
    seekTo(target = 'now') {
      if (target === 'now') commands.seekToNow();
      else if (typeof target === 'string') commands.seekToTimestamp(target);
      else seekToPosition(target);
    },
    seekToPosition,
    seekToNow() {
      if (state.ad) return;
      engine.current?.seekToLiveEdge();
      emit('onSeekToLive');
    },
    seekToTimestamp(timestamp) {
      const date = parseTimestamp(timestamp);
      if (Number.isNaN(date)) return;
      const position = dateToPosition(state.progress, date);
      if (position === undefined) engine.current?.seekToDate(date);
      else seekToPosition(position);
    },
    replaceAdTagParameters: ({ adTagParameters }) =>
      engine.current?.replaceAdTagParameters(adTagParameters),
  };

  return {
    engine,
    engineHandlers: {
      onStateChange,
      onProgress,
      onEvent,
      onAdProgress: (adProgress: AdProgress) => update({ adProgress }),
    },
    commands,
    getState: () => state,
    subscribe: changes.listen,
    sendBeacon,

    /** A source that takes over from another continues as it was, without a pre-roll. */
    getEngineSource(source: PlayerSource): EngineSource {
      const engineSource = {
        ...toEngineSource(source),
        startsPaused: state.isPaused,
        textLanguage: chosenSubtitles,
      };
      if (!lastPlayed) return engineSource;
      const startPoint: StartPoint = {
        startPosition: lastPlayed.position,
        startDate: lastPlayed.date ?? undefined,
      };
      return { ...engineSource, ...startPoint, adTagUrl: undefined };
    },

    skip: (seconds: number) => seekToPosition(state.progress.position + seconds),
    dismissRestart: () => update({ resumedAt: null }),
    cancelNext: () => update({ isNextDue: false }),

    /** The view of another video replaces this one. A playlist can also name the same video again. */
    switchTo({ id, type, indexPosition }: PlayNextRequest) {
      update({ requestedId: String(id) === getSource()?.id ? null : String(id) });
      emit('onRequestPlayNextSource', { id, type, indexPosition });
    },

    retry() {
      onStateChange({ ...state, isPaused: false });
      if (state.refusal) {
        update({ refusal: null });
        return sendBeacon();
      }
      if (mayUrlHaveExpired && !getSource()?.shouldPlayOffline) emit('onRequestReload');
      else engine.current?.retry();
    },

    /** The first beacon checks whether the user may watch. */
    open() {
      isClosed = false;
      sendBeacon();
    },

    /** The last beacon saves the position. */
    close({ rate, isZoomed, showsAnnotations }: ChosenView) {
      isClosed = true;
      const source = getSource();
      if (!source || !(lastPlayed || hasShownAd)) return;
      sendBeacon();
      const { id, type } = source;
      if (lastPlayed?.duration) {
        const { position, duration } = lastPlayed;
        emit('onVideoWatched', { id, type, position, duration });
      }
      const hasEnded = state.status === 'ended';
      const position = lastPlayed ? getReturnPosition(source, lastPlayed) : source.resumePosition;
      emit('onVideoInterrupted', {
        id,
        resumePosition: hasEnded ? 0 : position,
        choices: {
          // A video that has ended must not start over by itself, but a live event can go on.
          isPaused: state.isPaused || (hasEnded && !source.live),
          subtitles: chosenSubtitles,
          rate,
          isZoomed,
          showsAnnotations,
          isNextDue: state.isNextDue,
        },
      });
    },
  };
}

export type Playback = ReturnType<typeof createPlayback>;
