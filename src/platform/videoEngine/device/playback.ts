import { Platform } from 'react-native';
import type { AudioTrack, ReactVideoEvents, TextTrack, VideoRef } from 'react-native-video';
import type { LoadRequest } from '../driver';
import type { Session } from '../Session';
import { watchAds } from './adEvents';
import { BEHIND_LIVE_WINDOW, toEngineError } from './errors';
import { followSystemPauses } from './systemPauses';
import { createTimeline, type NativeProgress } from './timeline';
import { toVideoSource } from './toVideoSource';
import { toMediaTrack } from './tracks';

/** If the library does not confirm a seek in this time, its progress counts again. */
const SEEK_TIMEOUT = 1500;

interface Player {
  getRef(): VideoRef | null;
  setPaused(isPaused: boolean): void;
  /** False once the ad SDK has failed to open its stream. */
  hasServerSideAds: boolean;
}

/** Follows one load of the session's source, and returns the props to load it with. */
export function startPlayback(session: Session, request: LoadRequest, player: Player) {
  const isLive = session.source.isLive ?? false;
  const source = toVideoSource(session.source, request, player.hasServerSideAds);
  const adType = source.ad?.type;
  const timeline = createTimeline(isLive);
  const ads = watchAds(session, adType, () => {
    player.hasServerSideAds = false;
    session.reload();
  });
  const system = followSystemPauses(session, ads);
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

  const events: ReactVideoEvents = {
    ...system.events,
    onLoad(data) {
      if (hasLoaded) return;
      hasLoaded = true;
      if (adType === 'ssai') ads.stopWaiting();
      ({ audioTracks, textTracks } = data);
      reportTracks();
      session.reportLoaded(isLive);
      system.checkPlaying();
      // A paused player sends no progress. During an ad, the times are the ad's.
      if (isLive || ads.isInBreak) return;
      const currentTime = request.startPosition ?? data.currentTime;
      session.reportProgress(
        timeline.toProgress({ currentTime, playableDuration: 0, seekableDuration: data.duration }),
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
      system.playIfStarted();
      const { isPlaying } = system;
      // Android reports the load at a change of the player's state, and content that was buffered
      // during its pre-roll brings none.
      if (!hasLoaded && ads.hasEndedBreak && isPlaying && !session.state.isPaused) {
        player.getRef()?.pause();
        player.getRef()?.resume();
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
      system.setSeeking(false);
      seekDeadline = 0;
    },
    onBuffer: ({ isBuffering }) => session.reportBuffering(isBuffering),
    onEnd() {
      // iOS pauses itself, and resumes only when the `paused` prop changes.
      player.setPaused(true);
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
      if (!isActive) player.getRef()?.restoreUserInterfaceForPictureInPictureStopCompleted(false);
    },
    onRestoreUserInterfaceForPictureInPictureStop: () =>
      player.getRef()?.restoreUserInterfaceForPictureInPictureStopCompleted(true),
    onExternalPlaybackChange: ({ isExternalPlaybackActive }) =>
      session.update({ isAirPlaying: isExternalPlaybackActive }),
  };

  // The live edge moves on while iOS, paused, reports nothing.
  function followLiveEdge() {
    if (!lastProgress || !session.state.isPaused || system.isSeeking || ads.isInBreak) return;
    session.reportProgress(timeline.toProgress(lastProgress));
  }
  const liveTimer = isLive && Platform.OS === 'ios' ? setInterval(followLiveEdge, 1000) : undefined;

  // The ad SDK starts its streams from the beginning.
  if (adType === 'ssai' && request.startPosition) session.handle.seekTo(request.startPosition);

  return {
    props: { ...events, source },
    checkPlaying: system.checkPlaying,
    seek(position: number) {
      system.setSeeking(true);
      seekDeadline = Date.now() + SEEK_TIMEOUT;
      player.getRef()?.seek(timeline.toNativeTime(position));
      if (session.state.status === 'ready') player.setPaused(session.state.isPaused);
    },
    stop() {
      clearInterval(liveTimer);
      system.stop();
      ads.stopWaiting();
    },
  };
}
