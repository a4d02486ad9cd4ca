import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { clamp } from '@/utils/clamp';
import { getInitialState, INITIAL_ENGINE_PROGRESS } from './initialState';
import type {
  AdProgress,
  EngineError,
  EngineEvent,
  EngineProgress,
  EngineState,
  VideoEngineHandle,
  VideoEngineProps,
} from './types';

/** One loaded source. It plays nothing: a test moves it on, inside `act`. */
function createPlayback(getProps: () => VideoEngineProps) {
  const { source } = getProps();
  const playback = {
    source,
    state: getInitialState(source),
    progress: INITIAL_ENGINE_PROGRESS,
    /** The handle's calls so far, as `[name, ...arguments]`. */
    commands: [] as [keyof VideoEngineHandle, ...unknown[]][],
    isReleased: false,
    get props() {
      return getProps();
    },
    setState(change: Partial<EngineState>) {
      playback.state = { ...playback.state, ...change };
      getProps().onStateChange?.(playback.state);
    },
    setProgress(change: Partial<EngineProgress>) {
      playback.progress = { ...playback.progress, ...change };
      getProps().onProgress?.(playback.progress);
    },
    setAdProgress: (progress: AdProgress) => getProps().onAdProgress?.(progress),
    emit: (event: EngineEvent) => getProps().onEvent?.(event),
    /** Loads and starts to play: ten minutes on demand, unless the arguments say otherwise. */
    start(state: Partial<EngineState> = {}, progress: Partial<EngineProgress> = {}) {
      const duration = progress.duration ?? (state.isLive ? 0 : 600);
      const seekable = progress.seekable ?? { start: 0, end: duration || 600 };
      const position = state.isLive ? seekable.end : (source.startPosition ?? 0);
      playback.setState({ status: 'ready', ...state });
      playback.emit({ type: 'loaded' });
      playback.setProgress({ duration, seekable, position, ...progress });
      playback.emit({ type: 'started' });
    },
    /** Reports progress four times for each second played. */
    advance(seconds: number) {
      for (let step = 0; step < seconds * 4; step++) moveTo(playback.progress.position + 0.25);
    },
    end() {
      moveTo(playback.progress.duration);
      playback.setState({ status: 'ended' });
      playback.emit({ type: 'ended' });
    },
    fail(kind: EngineError['kind'] = 'source') {
      playback.setState({ status: 'failed', isBuffering: false });
      playback.emit({ type: 'error', error: { kind, code: 'scripted', message: `${kind} error` } });
    },
  };

  function moveTo(position: number) {
    const { date, position: previous } = playback.progress;
    playback.setProgress({ position, date: date && date + (position - previous) * 1000 });
  }

  function seekTo(position: number) {
    if (playback.state.ad) return;
    const { start, end } = playback.progress.seekable;
    if (playback.state.status === 'ended') playback.setState({ status: 'ready' });
    moveTo(clamp(position, start, end));
  }

  function recorded<Args extends unknown[]>(
    name: keyof VideoEngineHandle,
    run?: (...args: Args) => void,
  ) {
    return (...args: Args) => {
      playback.commands.push([name, ...args]);
      run?.(...args);
    };
  }

  const { setState } = playback;
  const handle: VideoEngineHandle = {
    play: recorded('play', () => {
      if (playback.state.status === 'ended') seekTo(0);
      setState({ isPaused: false, isAutoplayBlocked: false });
    }),
    pause: recorded('pause', () => setState({ isPaused: true })),
    seekTo: recorded('seekTo', seekTo),
    seekToLiveEdge: recorded('seekToLiveEdge', () => seekTo(playback.progress.seekable.end)),
    seekToDate: recorded('seekToDate', (target: number) => {
      const { date, position } = playback.progress;
      if (date !== null) seekTo(position + (target - date) / 1000);
    }),
    selectAudioTrack: recorded('selectAudioTrack', (id: string) => setState({ audioTrackId: id })),
    selectTextTrack: recorded('selectTextTrack', (id: string | null) =>
      setState({ textTrackId: id, cueText: '' }),
    ),
    retry: recorded('retry', () => setState({ status: 'loading', isPaused: false })),
    skipAd: recorded('skipAd'),
    replaceAdTagParameters: recorded('replaceAdTagParameters'),
    enterPictureInPicture: recorded('enterPictureInPicture', () =>
      setState({ isPictureInPicture: true }),
    ),
    exitPictureInPicture: recorded('exitPictureInPicture', () =>
      setState({ isPictureInPicture: false }),
    ),
    showAirPlayPicker: recorded('showAirPlayPicker'),
  };
  return Object.assign(playback, { handle });
}

export type ScriptedPlayback = ReturnType<typeof createPlayback>;

export const scriptedEngine = {
  /** Every source loaded so far, oldest first. */
  playbacks: [] as ScriptedPlayback[],
  /** The newest playback that is still mounted. */
  get current() {
    const playback = scriptedEngine.playbacks.findLast(({ isReleased }) => !isReleased);
    if (!playback) throw new Error('No video engine is mounted');
    return playback;
  },
};

export function VideoEngine(props: VideoEngineProps) {
  const latestProps = useRef(props);
  useLayoutEffect(() => {
    latestProps.current = props;
  });
  const playback = useRef<ScriptedPlayback>(null);
  const { id, uri } = props.source;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the id and the URI identify a source
  useImperativeHandle(props.ref, () => {
    playback.current = createPlayback(() => latestProps.current);
    return playback.current.handle;
  }, [id, uri]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the id and the URI identify a source
  useEffect(() => {
    const current = playback.current ?? createPlayback(() => latestProps.current);
    scriptedEngine.playbacks.push(current);
    current.setState({});
    return () => {
      current.isReleased = true;
    };
  }, [id, uri]);

  return <View testID="videoEngine" />;
}

export function prefetchVideoEngine() {}
