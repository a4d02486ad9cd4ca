/*
 * Turns a session's state changes and events into the event sequence that the video-quality SDK
 * expects. The listener feeds `syncPlayback`, which compares the session's state with a few flags
 * and emits an event just when one of them flips. Until the SDK is there, `emit` queues; `connect`
 * loads it, initialises the view and sends the queue in order. `stop` closes the view.
 */
import type { ErrorEvent, Metadata, Options } from 'mux-embed';
import { settings } from '@/config/settings';
import { crashReporter } from '@/platform/crashReporter';
import { lazyModule } from '@/utils/lazyModule';
import type { Session, SessionListener } from './Session';
import type { EngineEvent, QualityAnalyticsData } from './types';

export const qualitySdk = lazyModule(() => import('mux-embed'));

type Sdk = typeof import('mux-embed').default;
type SdkEvent = Parameters<Sdk['emit']>[1];

const SDK_EVENTS: Partial<Record<EngineEvent['type'], SdkEvent[]>> = {
  ended: ['pause', 'ended'],
  adStarted: ['adbreakstart', 'adplay', 'adplaying'],
  adPaused: ['adpause'],
  adResumed: ['adplay', 'adplaying'],
  adEnded: ['adended', 'adbreakend'],
};

/**
 * The SDK takes milliseconds, so a duration of 90 becomes 90000; an absent one stays undefined.
 */
const toMetadata = (data: QualityAnalyticsData): Metadata => ({
  env_key: data.envKey,
  sub_property_id: data.subPropertyId,
  player_name: data.playerName,
  player_version: settings.build.VELK_VERSION,
  video_duration: data.videoDuration && data.videoDuration * 1000,
  video_id: data.videoId,
  video_stream_type: data.videoStreamType,
  video_title: data.videoTitle,
  video_source_is_live: data.videoIsLive,
  viewer_user_id: data.viewerUserId,
});

/**
 * The SDK adds and removes window listeners, which React Native lacks, so they exist for the length
 * of the call. A failure of the SDK is reported and never reaches playback.
 */
function callSdk(call: () => void) {
  // Just the names that are missing now are removed again afterwards, so a browser keeps its own
  // functions.
  const missing = ['addEventListener', 'removeEventListener'].filter(name => !(name in globalThis));
  for (const name of missing) Reflect.set(globalThis, name, () => {});
  try {
    call();
  } catch (error) {
    crashReporter.captureException(error);
  } finally {
    for (const name of missing) Reflect.deleteProperty(globalThis, name);
  }
}

let viewCount = 0;

/**
 * Reports one view to the video-quality SDK. Events are queued with their times until playback has
 * started or failed, so that the SDK never delays the first frame.
 */
export function monitorQuality(session: Session, data: QualityAnalyticsData) {
  const id = `view-${++viewCount}`;
  let queue: ((sdk: Sdk) => void)[] = [];
  let sdk: Sdk | undefined;
  let isConnecting = false;
  let hasStarted = false;
  let isPlaying = false;
  let wantsToPlay = false;
  let isStalled = false;
  let isSeeking = false;
  /** The SDK reads the position while it handles an event, which may have been queued. */
  let position = 0;

  function emit(type: SdkEvent, details?: ErrorEvent) {
    // Time and position are taken now, not on sending, so a queued event still describes the
    // moment it happened.
    const event = { ...details, viewer_time: Date.now() };
    const eventPosition = session.progress.position;
    const send = (to: Sdk) => {
      position = eventPosition;
      callSdk(() => to.emit(id, type, event));
    };
    if (sdk) send(sdk);
    else queue.push(send);
  }

  async function connect() {
    // The flag is not reset, so the view is initialised at most once however many events ask for
    // it.
    if (isConnecting) return;
    isConnecting = true;
    const module = await qualitySdk.load().catch(() => undefined);
    if (!module) return;
    const options: Options = {
      beaconCollectionDomain: settings.videoAnalyticsHost || undefined,
      disableCookies: true,
      // The position is known four times a second, which the SDK would mistake for stalls.
      disablePlayheadRebufferTracking: true,
      getPlayheadTime: () => position * 1000,
      getStateData: () => ({
        player_is_paused: !wantsToPlay,
        video_source_duration: session.progress.duration * 1000,
      }),
      data: toMetadata(data),
    };
    callSdk(() => module.default.init(id, options));
    // Set after `init`, and the queue is sent without a pause in between, so no new event can
    // overtake an older one.
    sdk = module.default;
    for (const send of queue) send(sdk);
    queue = [];
  }

  function syncPlayback() {
    const { status, isPaused, isBuffering, ad } = session.state;
    const wanted = !isPaused && (status === 'loading' || status === 'ready');
    if (wanted !== wantsToPlay) {
      wantsToPlay = wanted;
      // At the end or on a failure `wanted` turns false without `isPaused`, and nothing is emitted
      // here: `ended` sends its own `pause` through `SDK_EVENTS`.
      if (wanted || isPaused) emit(wanted ? 'play' : 'pause');
    }
    // The order matters: a stall or seek is closed before `playing` is emitted below.
    if (isStalled && !isBuffering) emit('rebufferend');
    if (isSeeking && !isBuffering) emit('seeked');
    isStalled &&= isBuffering;
    isSeeking &&= isBuffering;
    const playing = wanted && hasStarted && status === 'ready' && !isBuffering && !ad;
    if (playing && !isPlaying) emit('playing');
    isPlaying = playing;
  }

  const listener: SessionListener = {
    onStateChange: syncPlayback,
    onSeek() {
      // Seeks before the start are not reported, and further seeks while one is pending count as
      // part of it.
      if (!hasStarted || isSeeking) return;
      emit('seeking');
      isSeeking = true;
      // Lets the next sync emit `playing` again once the seek is over.
      isPlaying = false;
    },
    onProgress() {
      syncPlayback();
      // Not queued, as old positions would be of no use.
      if (sdk && isPlaying) emit('timeupdate');
    },
    onEvent(event) {
      for (const type of SDK_EVENTS[event.type] ?? []) emit(type);
      if (event.type === 'started') hasStarted = true;
      if (event.type === 'stalled') {
        emit('rebufferstart');
        isStalled = true;
      }
      if (event.type === 'error') {
        const { code, message } = event.error;
        // A code that is no number, such as 'scripted', becomes -1, and so does '0'.
        emit('error', { player_error_code: Number(code) || -1, player_error_message: message });
      }
      // An ad counts as a start too, since a pre-roll comes before `started`.
      if (['started', 'adStarted', 'error'].includes(event.type)) connect();
      if (event.type === 'started') syncPlayback();
    },
  };

  emit('playerready');
  return {
    listener,
    stop() {
      emit('destroy');
      // A view that is left before playback began is still sent, with its whole queue.
      connect();
    },
  };
}
