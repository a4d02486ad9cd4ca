import shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import type { LoadRequest } from '../driver';
import type { Session } from '../Session';
import { withAdTagParameters } from '../serverSideAds';
import type { EngineProgress, VideoEngineProps } from '../types';
import { createCueCollector } from './cueCollector';
import { isConnectionError, toEngineError } from './errors';
import { watchExternalDisplays } from './externalDisplays';
import { createPreRoll } from './preRoll';
import {
  appendVideo,
  removeVideo,
  reportSystemPauses,
  setVideoPaused,
  waitForMetadata,
} from './videoElement';

export type PlaybackOptions = Required<
  Pick<
    VideoEngineProps,
    'rate' | 'isMuted' | 'resizeMode' | 'allowsPictureInPicture' | 'allowsAirPlay'
  >
>;

export type Playback = ReturnType<typeof startPlayback>;

/** One quick retry, so that a dead source soon gives way to the next. */
const RETRY = { maxAttempts: 2, baseDelay: 250, connectionTimeout: 8000 };
const STREAMING_RETRY_SECONDS = 1;

shaka.polyfill.installAll();

/** Plays the session's source in `container` until `signal` aborts. */
export function startPlayback(
  session: Session,
  request: LoadRequest,
  container: HTMLElement,
  signal: AbortSignal,
) {
  const { uri, audioLanguage } = session.source;
  const video = appendVideo(container);
  const player = new shaka.Player();
  const cues = createCueCollector(reportCue);
  const displays = watchExternalDisplays(session, video, signal);
  const preRoll = request.adTagUrl
    ? createPreRoll(session, request.adTagUrl, container, signal)
    : undefined;
  let phase: 'loading' | 'preRoll' | 'content' = 'loading';
  let liveTimer: ReturnType<typeof setInterval> | undefined;
  /** Until the first frame, the library moves the video to this position, so a seek has to wait. */
  let { startPosition } = request;
  let earlySeek: number | undefined;

  signal.addEventListener('abort', () => {
    clearInterval(liveTimer);
    video.pause();
    video.remove();
    player.destroy().finally(() => removeVideo(video));
  });

  player.configure({
    manifest: {
      retryParameters: RETRY,
      // To find captions that the playlist does not name, the library would first load three segments.
      hls: { disableClosedCaptionsDetection: true },
    },
    streaming: {
      retryParameters: RETRY,
      failureCallback: onStreamingFailure,
      // Trying another rendition needs its playlist, whose failure would discard the buffer.
      maxDisabledTime: 0,
      ignoreTextStreamFailures: true,
    },
    // The library warns about a factory without this parameter.
    textDisplayFactory: (_player: shaka.Player) => cues.displayer,
    preferredAudio: audioLanguage ? [{ language: audioLanguage }, { label: audioLanguage }] : [],
  });

  /** Whatever is buffered keeps playing, and the session's stall timeout ends the retries. */
  function onStreamingFailure(error: shaka.util.Error) {
    // A live segment can be listed a moment before it exists.
    const isLateSegment = player.isLive() && error.code === shaka.util.Error.Code.BAD_HTTP_STATUS;
    if (!isConnectionError(error) && !isLateSegment) return;
    error.severity = shaka.util.Error.Severity.RECOVERABLE;
    player.retryStreaming(STREAMING_RETRY_SECONDS);
  }

  function onError(error: unknown) {
    if (signal.aborted) return;
    const engineError = toEngineError(error);
    const mayPass = engineError.kind === 'network' && (session.hasLoaded || !navigator.onLine);
    if (mayPass) session.recover();
    else session.fail(engineError);
  }

  function reportTracks() {
    const audio = player.getAudioTracks();
    const active = audio.find(track => track.active);
    const text = player.getTextTracks().filter(track => !track.forced);
    session.reportTracks(
      // A track comes once per codec and channel layout.
      [...new Map(audio.map(toMediaTrack).map(track => [track.id, track])).values()],
      active ? toMediaTrack(active).id : null,
      text.map(track => ({ ...toMediaTrack(track), id: String(track.id) })),
    );
  }

  function reportCue() {
    if (!signal.aborted) session.reportInStreamCue(cues.getText(video.currentTime));
  }

  function reportProgress() {
    // An event that has finished turns into a recording.
    session.update({ isLive: player.isLive() });
    session.reportProgress(getProgress(player, video));
    reportCue();
  }

  function onFirstFrame() {
    startPosition = undefined;
    // While the position is exactly 0, the library may repeat its own seek.
    if (earlySeek !== undefined) video.currentTime = Math.max(earlySeek, 0.001);
  }

  function listen() {
    const onPlayer = (type: string, listener: () => void) =>
      player.addEventListener(type, () => signal.aborted || listener());
    onPlayer(
      'buffering',
      () => phase === 'content' && session.reportBuffering(player.isBuffering()),
    );
    for (const type of ['trackschanged', 'audiotrackschanged']) onPlayer(type, reportTracks);
    for (const type of ['timeupdate', 'progress', 'seeked']) {
      video.addEventListener(type, reportProgress, { signal });
    }
    video.addEventListener('playing', () => session.reportPlaying(), { signal });
    video.addEventListener('ended', () => session.reportEnded(), { signal });
    // The live window moves while the video is paused, too.
    if (player.isLive()) liveTimer = setInterval(reportProgress, 1000);
  }

  /** The library stops the element while it buffers, and then restores the last rate it was given. */
  const applyRate = () => player.trickPlay(video.defaultPlaybackRate, false);

  async function run() {
    player.addEventListener('error', event => {
      const error = 'detail' in event ? event.detail : event;
      // The library sends this event before `onStreamingFailure` can mark the error as recoverable.
      queueMicrotask(() => isRecoverable(error) || onError(error));
    });
    if (uri.startsWith('offline:')) startWithTextTrack(player);
    video.addEventListener('loadeddata', onFirstFrame, { once: true, signal });
    await player.attach(video);
    // After a seek alone, the library could jump the gap to a segment that it loaded at the live edge.
    const start = request.startDate ? new Date(request.startDate) : request.startPosition;
    await player.load(withAdTagParameters(uri, request.adTagParameters), start);
    // The library moves to its start position with the metadata. Until then, the progress would be wrong.
    await waitForMetadata(video);
    if (signal.aborted) return;
    listen();
    reportTracks();
    session.reportLoaded(player.isLive());
    reportProgress();

    if (preRoll) {
      phase = 'preRoll';
      video.style.visibility = 'hidden';
      await preRoll.play();
      video.style.visibility = '';
    }
    if (signal.aborted) return;
    phase = 'content';
    applyRate();
    session.reportBuffering(player.isBuffering());
    reportSystemPauses(session, video, signal);
    setVideoPaused(session, video, session.state.isPaused);
  }

  run().catch(onError);

  return {
    configure(options: PlaybackOptions) {
      video.defaultPlaybackRate = options.rate;
      if (phase === 'content') applyRate();
      video.muted = options.isMuted;
      video.style.objectFit = options.resizeMode;
      preRoll?.setMuted(options.isMuted);
      displays.allow(options.allowsPictureInPicture, options.allowsAirPlay);
    },
    setPaused(isPaused: boolean) {
      if (phase === 'content') setVideoPaused(session, video, isPaused);
      else preRoll?.setPaused(isPaused);
    },
    seek(position: number) {
      if (startPosition) {
        earlySeek = position;
        return;
      }
      // The element pauses itself at the end. Any other `play()` would rewind a seek to the end.
      const hadEnded = video.ended;
      video.currentTime = position;
      if (hadEnded && session.state.status === 'ready') {
        setVideoPaused(session, video, session.state.isPaused);
      }
    },
    selectAudioTrack(id: string) {
      const tracks = player.getAudioTracks().filter(track => toMediaTrack(track).id === id);
      if (tracks[0] && !tracks.some(track => track.active)) player.selectAudioTrack(tracks[0]);
    },
    selectInStreamTextTrack(id: string | null) {
      player.selectTextTrack(player.getTextTracks().find(track => String(track.id) === id) ?? null);
      reportCue();
    },
    skipAd: () => preRoll?.skip(),
    setPictureInPicture: displays.setPictureInPicture,
    showAirPlayPicker: displays.showAirPlayPicker,
  };
}

/**
 * The library aligns the subtitles of a stored HLS stream only while it appends the first video
 * segment, and only if a text track is active then. The session shows no cue until one is chosen.
 */
function startWithTextTrack(player: shaka.Player) {
  player.addEventListener('streaming', () => {
    const preferredText = player.getTextTracks().map(({ language }) => ({ language }));
    player.configure({ preferredText });
  });
}

const isRecoverable = (error: unknown) =>
  error instanceof shaka.util.Error && error.severity === shaka.util.Error.Severity.RECOVERABLE;

const toMediaTrack = ({ language, label }: { language: string; label: string | null }) => ({
  id: `${language} ${label ?? ''}`,
  language: language === 'und' ? '' : language,
  label: label ?? undefined,
});

function getProgress(player: shaka.Player, video: HTMLVideoElement): EngineProgress {
  const seekable = player.seekRange();
  const position = video.currentTime;
  const buffered = player
    .getBufferedInfo()
    .total.find(({ start, end }) => start <= position + 0.5 && position <= end);
  return {
    position,
    duration: player.isLive() ? 0 : seekable.end,
    bufferedPosition: buffered?.end ?? position,
    seekable,
    date: player.getPlayheadTimeAsDate()?.getTime() ?? null,
  };
}
