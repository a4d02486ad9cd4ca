/*
 * Stands in for the real engine in tests: it mounts a session as the real component does, but its
 * driver plays nothing. Mounting a player adds a playback to a shared list, and the test takes the
 * current one from there. Through it the test reports loading, progress, ads, errors and the end
 * to the session, which then informs the component's callbacks. Calls to the session's handle are
 * recorded on the way, so a test can also check what the app asked for.
 */
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import type { Driver } from './driver';
import type { Session } from './Session';
import type {
  AdProgress,
  EngineError,
  EngineEvent,
  EngineProgress,
  EngineState,
  VideoEngineProps,
} from './types';
import { getSourceKey, useSession } from './useSession';

/** A real session whose driver plays nothing: a test moves it on, inside `act`. */
function createPlayback(session: Session, props: VideoEngineProps) {
  const { source, handle } = session;
  /** The handle's calls so far, as `[name, ...arguments]`. */
  const commands: [string, ...unknown[]][] = [];
  // The handle is changed in place, so a caller that looks a method up on it reaches the recorder,
  // which notes the call and then runs the real method.
  for (const [name, run] of Object.entries(handle)) {
    Reflect.set(handle, name, (...args: unknown[]) => {
      commands.push([name, ...args]);
      Reflect.apply(run, undefined, args);
    });
  }

  const playback = {
    source,
    handle,
    commands,
    props,
    isReleased: false,
    get state() {
      return session.state;
    },
    get progress() {
      return session.progress;
    },
    setState: (change: Partial<EngineState>) => session.update(change),
    setProgress: (change: Partial<EngineProgress>) =>
      session.reportProgress({ ...session.progress, ...change }),
    setAdProgress: (progress: AdProgress) => session.reportAdProgress(progress),
    emit: (event: EngineEvent) => session.emit(event),
    /** Loads and starts to play: ten minutes on demand, unless the arguments say otherwise. */
    start(state: Partial<EngineState> = {}, progress: Partial<EngineProgress> = {}) {
      const { isLive = false, audioTracks = [], audioTrackId = null, textTracks = [] } = state;
      const duration = progress.duration ?? (isLive ? 0 : 600);
      const seekable = progress.seekable ?? { start: 0, end: duration || 600 };
      // For example, `start({ isLive: true })` gives duration 0, a window from 0 to 600 and
      // position 600, the live edge. A position passed in `progress` still wins, because it is
      // spread last below.
      const position = isLive ? seekable.end : (source.startPosition ?? 0);
      session.reportTracks([...audioTracks], audioTrackId, [...textTracks]);
      session.reportLoaded(isLive);
      playback.setProgress({ duration, seekable, position, ...progress });
      session.reportPlaying();
    },
    /** Reports progress four times for each second played. */
    advance(seconds: number) {
      // Two seconds make eight reports; a fraction is rounded up to the next quarter of a second.
      for (let step = 0; step < seconds * 4; step++) moveTo(session.progress.position + 0.25);
    },
    end() {
      moveTo(session.progress.duration);
      session.reportEnded();
    },
    fail: (kind: EngineError['kind'] = 'source') =>
      session.fail({ kind, code: 'scripted', message: `${kind} error` }),
  };

  function moveTo(position: number) {
    // The date moves by the same distance as the position, so 0.25 s adds 250 ms; a null date
    // stays null.
    const { date, position: previous } = session.progress;
    playback.setProgress({ position, date: date && date + (position - previous) * 1000 });
  }
  return playback;
}

export const scriptedEngine = {
  /** Every source loaded so far, oldest first. */
  playbacks: [] as ReturnType<typeof createPlayback>[],
  /** The newest playback that is still mounted. */
  get current() {
    // Released playbacks stay in the list, so they are skipped here while a test can still inspect
    // them.
    const playback = scriptedEngine.playbacks.findLast(({ isReleased }) => !isReleased);
    if (!playback) throw new Error('No video engine is mounted');
    return playback;
  },
};

const createDriver = (session: Session): Driver => ({
  load() {},
  unload() {},
  setPaused() {},
  seek() {},
  selectAudioTrack() {},
  selectInStreamTextTrack() {},
  setPictureInPicture: isPictureInPicture => session.update({ isPictureInPicture }),
});

export const VideoEngine = (props: VideoEngineProps) => (
  <SourcePlayer key={getSourceKey(props.source)} {...props} />
);

function SourcePlayer(props: VideoEngineProps) {
  // Tests report to no analytics.
  const source = { ...props.source, muxData: undefined };
  const { playback } = useSession({ ...props, source }, session => ({
    ...createDriver(session),
    playback: createPlayback(session, props),
  }));
  // Runs after every render, so `playback.props` holds the latest callbacks and not those of the
  // first render.
  useLayoutEffect(() => {
    playback.props = props;
  });
  useEffect(() => {
    scriptedEngine.playbacks.push(playback);
    return () => {
      playback.isReleased = true;
    };
  }, [playback]);
  return <View testID="videoEngine" />;
}

export function prefetchVideoEngine() {}
