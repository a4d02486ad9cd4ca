import { createRef } from 'react';
import { Platform } from 'react-native';
import type {
  AudioTrack,
  ReactVideoEvents,
  ReactVideoProps,
  TextTrack,
  VideoRef,
} from 'react-native-video';
import { appState } from '@/platform/appState';
import { deviceFacts } from '@/platform/deviceFacts';
import type { Driver, LoadRequest } from '../driver';
import type { Session } from '../Session';
import { watchAds } from './adEvents';
import { BEHIND_LIVE_WINDOW, toEngineError } from './errors';
import { createTimeline, type NativeProgress } from './timeline';
import { toVideoSource } from './toVideoSource';
import { toIndexSelection, toMediaTrack, toTextSelection } from './tracks';

/** A player that stops may be about to report buffering or the end instead of a pause. */
const SYSTEM_PAUSE_DELAY = 500;
/** iOS plays for a moment when the speed of a paused player changes. */
const SYSTEM_PLAY_DELAY = 500;
/** If the library does not confirm a seek in this time, its progress counts again. */
const SEEK_TIMEOUT = 1500;

const isAndroid = Platform.OS === 'android';

/** The props of the native view; a new `key` loads it afresh. */
type NativeView = { key: number; props: ReactVideoProps } | null;

/** Drives the native view through its props, which the component subscribes to. */
export function createDeviceDriver(session: Session) {
  const videoRef = createRef<VideoRef>();
  let view: NativeView = null;
  let onViewChange: (() => void) | undefined;
  let loadCount = 0;
  let playback: ReturnType<typeof startPlayback> | undefined;
  let hasServerSideAds = true;

  function setView(next: NativeView) {
    view = next;
    onViewChange?.();
  }

  function setProps(props: ReactVideoProps) {
    if (view) setView({ key: view.key, props: { ...view.props, ...props } });
  }

  /** In the background the library stops most videos, and it resumes them when the app returns. */
  const isHidden = () =>
    appState.current() === 'background' &&
    !session.state.isPictureInPicture &&
    !session.source.isAudioOnly;

  function startPlayback(request: LoadRequest) {
    const isLive = session.source.isLive ?? false;
    const source = toVideoSource(session.source, request, hasServerSideAds);
    const adType = source.ad?.type;
    const timeline = createTimeline(isLive);
    const ads = watchAds(session, adType, () => {
      hasServerSideAds = false;
      session.reload();
    });
    let systemPauseTimer: ReturnType<typeof setTimeout> | undefined;
    let isPlaying = false;
    /** Another app, such as a phone call, took the audio and will return it. */
    let isInterrupted = false;
    /** When the player began to play although the session is paused. */
    let systemPlayAt: number | undefined;
    let isSeeking = false;
    let seekDeadline = 0;
    let audioTracks: readonly AudioTrack[] = [];
    let textTracks: readonly TextTrack[] = [];
    let hasLoaded = false;
    let lastProgress: NativeProgress | undefined;

    function reportTracks() {
      const active = audioTracks.find(track => track.selected) ?? audioTracks[0];
      const activeId = session.state.audioTrackId ?? (active ? toMediaTrack(active).id : null);
      session.reportTracks(audioTracks.map(toMediaTrack), activeId, textTracks.map(toMediaTrack));
    }

    function watchForPause() {
      clearTimeout(systemPauseTimer);
      if (!isPlaying) systemPauseTimer = setTimeout(pauseIfStopped, SYSTEM_PAUSE_DELAY);
    }

    /** Android refuses to play during a phone call, without an event. */
    function checkPlaying() {
      if (isAndroid) watchForPause();
    }

    function pauseIfStopped() {
      const { status, isPaused, isBuffering } = session.state;
      if (status !== 'ready' || isPaused || isBuffering || isHidden()) return;
      // iOS stops its player for the length of a seek, and ahead of an ad.
      if (isSeeking || ads.isInBreak) return;
      if (ads.isAdLoaded) ads.startBreak();
      else session.handle.pause();
    }

    /** Follows progress, because Android runs no timers in picture-in-picture. */
    function playIfStarted() {
      if (systemPlayAt === undefined || Date.now() - systemPlayAt < SYSTEM_PLAY_DELAY) return;
      systemPlayAt = undefined;
      session.handle.play();
    }

    const events: ReactVideoEvents = {
      onLoad(data) {
        if (hasLoaded) return;
        hasLoaded = true;
        if (adType === 'ssai') ads.stopWaiting();
        ({ audioTracks, textTracks } = data);
        reportTracks();
        session.reportLoaded(isLive);
        checkPlaying();
        // A paused player sends no progress. During an ad, the times are the ad's.
        if (isLive || ads.isInBreak) return;
        const currentTime = request.startPosition ?? data.currentTime;
        session.reportProgress(
          timeline.toProgress({
            currentTime,
            playableDuration: 0,
            seekableDuration: data.duration,
          }),
        );
      },
      // Android also reports the tracks of an ad.
      onAudioTracks(data) {
        if (!hasLoaded || ads.isInBreak) return;
        ({ audioTracks } = data);
        reportTracks();
      },
      onTextTracks(data) {
        if (!hasLoaded || ads.isInBreak) return;
        ({ textTracks } = data);
        reportTracks();
      },
      onProgress(data) {
        playIfStarted();
        // Android reports the load at a change of the player's state, and content that was buffered
        // during its pre-roll brings none.
        if (!hasLoaded && ads.hasEndedBreak && isPlaying) {
          videoRef.current?.pause();
          videoRef.current?.resume();
        }
        // Android also sends progress while a live stream is still being prepared.
        const isEarly = isLive && !isPlaying && !session.hasStarted;
        if (!hasLoaded || isEarly || ads.isInBreak || Date.now() < seekDeadline) return;
        lastProgress = data;
        session.reportProgress(timeline.toProgress(data));
        if (!isPlaying) return;
        ads.stopWaiting();
        session.reportPlaying();
      },
      onSeek() {
        isSeeking = false;
        seekDeadline = 0;
      },
      onBuffer: ({ isBuffering }) => session.reportBuffering(isBuffering),
      onPlaybackStateChanged(data) {
        ({ isPlaying } = data);
        systemPlayAt = isPlaying && session.state.isPaused ? Date.now() : undefined;
        if (isPlaying) {
          isSeeking = false;
          isInterrupted = false;
        }
        if (data.isSeeking) clearTimeout(systemPauseTimer);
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
      onEnd() {
        // iOS pauses itself, and resumes only when the `paused` prop changes.
        setProps({ paused: true });
        session.reportEnded();
      },
      onError(data) {
        const error = toEngineError(data);
        // Android has already returned to the live edge.
        if (error.code === BEHIND_LIVE_WINDOW) session.emit({ type: 'behindLiveWindow' });
        // The content goes on without an ad that cannot be played.
        else if (adType === 'csai' && ads.isInBreak) session.reload();
        else if (error.kind === 'network' && session.hasLoaded) session.recover();
        else session.fail(error);
      },
      onReceiveAdEvent: ads.onEvent,
      onPictureInPictureStatusChanged({ isActive }) {
        session.update({ isPictureInPicture: isActive });
        // The library passes on changes only, so the next return to the app needs this reset.
        if (!isActive)
          videoRef.current?.restoreUserInterfaceForPictureInPictureStopCompleted(false);
      },
      onRestoreUserInterfaceForPictureInPictureStop: () =>
        videoRef.current?.restoreUserInterfaceForPictureInPictureStopCompleted(true),
      onExternalPlaybackChange: ({ isExternalPlaybackActive }) =>
        session.update({ isAirPlaying: isExternalPlaybackActive }),
    };

    // The live edge moves on while iOS, paused, reports nothing.
    function followLiveEdge() {
      if (!lastProgress || !session.state.isPaused || isSeeking || ads.isInBreak) return;
      session.reportProgress(timeline.toProgress(lastProgress));
    }
    const liveTimer = isLive && !isAndroid ? setInterval(followLiveEdge, 1000) : undefined;
    // A picture-in-picture window that was paused or closed leaves Android's player paused.
    const stopWatchingApp = appState.onChange(state => state === 'active' && checkPlaying());

    // The ad SDK starts its streams from the beginning.
    if (adType === 'ssai' && request.startPosition) session.handle.seekTo(request.startPosition);

    const paused = session.state.isPaused;
    const selectedTextTrack = toTextSelection();
    setView({ key: ++loadCount, props: { ...events, source, paused, selectedTextTrack } });

    return {
      checkPlaying,
      seek(position: number) {
        isSeeking = true;
        seekDeadline = Date.now() + SEEK_TIMEOUT;
        videoRef.current?.seek(timeline.toNativeTime(position));
        if (session.state.status === 'ready') setProps({ paused: session.state.isPaused });
      },
      stop() {
        clearInterval(liveTimer);
        stopWatchingApp();
        clearTimeout(systemPauseTimer);
        ads.stopWaiting();
      },
    };
  }

  const driver: Driver = {
    load(request) {
      playback = startPlayback(request);
    },
    unload() {
      playback?.stop();
      playback = undefined;
      setView(null);
      // A view that is removed does not report leaving these.
      session.update({ isPictureInPicture: false, isAirPlaying: false });
    },
    setPaused(paused) {
      setProps({ paused });
      // Android updates no props in the background, which includes picture-in-picture.
      if (isAndroid && !isHidden()) videoRef.current?.[paused ? 'pause' : 'resume']();
      if (!paused) playback?.checkPlaying();
    },
    seek: position => playback?.seek(position),
    selectAudioTrack: id => setProps({ selectedAudioTrack: toIndexSelection(id) }),
    selectInStreamTextTrack(id) {
      const track = session.state.textTracks.find(it => it.id === id);
      setProps({ selectedTextTrack: toTextSelection(track) });
    },
    setPictureInPicture: isActive =>
      isActive
        ? videoRef.current?.enterPictureInPicture()
        : videoRef.current?.exitPictureInPicture(),
  };

  return {
    ...driver,
    videoRef,
    getView: () => view,
    subscribe(listener: () => void) {
      onViewChange = listener;
      return () => {
        onViewChange = undefined;
      };
    },
    async allowPictureInPicture(isAllowed: boolean) {
      const isSupported =
        !isAndroid || (await deviceFacts.hasSystemFeature('android.software.picture_in_picture'));
      session.update({ canUsePictureInPicture: isAllowed && isSupported });
    },
  };
}
