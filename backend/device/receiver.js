// The TV. It knows nothing but the load request, so a wrong request shows here.
const BEACON_INTERVAL = 6000;
const BEACON_REFUSALS = [403, 409];
/** The ids of the stream's own tracks start above those of the request's subtitles. */
const FIRST_AUDIO_ID = 100;

const video = document.querySelector('#tv video');
const statusLine = document.querySelector('#tv-status');
const events = new EventTarget();

let shakaLoaded;
/** The loaded media: `{ player, mediaInfo, session, textTracks, isReady, idleReason }`. */
let media;

function loadShaka() {
  // The promise is shared, so the script is added to the page once, however many loads wait for
  // it.
  shakaLoaded ??= new Promise((onload, onerror) => {
    const src = '/device/shaka-player.js';
    document.head.append(Object.assign(document.createElement('script'), { src, onload, onerror }));
  });
  return shakaLoaded;
}

/** Throws when the custom data is not what the receiver application needs. */
function readSession({ contentId, streamType, customData }) {
  const session = JSON.parse(customData.chromecastSessionSerialized);
  const isLive = streamType === 'live';
  const checks = {
    'source type': customData.sourceType === 'resolvable' && customData.resolutionType === 'velk',
    'content id': String(session.id) === contentId,
    'stream type': customData.resolutionCustomData.isLive === isLive,
    session: session.authorisationToken && session.baseUrl && session.realm,
    beacon: session.beacon.endpoint && session.beacon.action === (isLive ? 3 : 2),
  };
  // Names the first check that fails: a live stream whose beacon has action 2 instead of 3 gives
  // "The request has a wrong beacon".
  const wrong = Object.keys(checks).find(name => !checks[name]);
  if (wrong) throw new Error(`The request has a wrong ${wrong}`);
  return session;
}

/**
 * A current date, in seconds since the epoch, becomes a Date, which Shaka takes as a wall-clock
 * start; otherwise the start is an offset in seconds.
 */
const getStart = ({ startTime, customData }) =>
  customData?.currentDate ? new Date(customData.currentDate * 1000) : startTime;

/** One entry for each language: a stream lists its audio again for each quality. */
const getAudioTracks = () => [
  ...Map.groupBy(media.player.getAudioTracks(), track => track.language).values(),
];

/**
 * The order matters: media that has finished is still marked ready, so the idle reason must be
 * checked first, and the video element says nothing useful about this media until it is ready.
 */
function getPlayerState() {
  if (media.idleReason) return 'idle';
  if (!media.isReady) return 'loading';
  if (video.paused) return 'paused';
  return video.seeking || video.readyState < video.HAVE_FUTURE_DATA ? 'buffering' : 'playing';
}

function getStatus() {
  if (!media) return null;
  const { player, mediaInfo, idleReason, isReady, activeTextId } = media;
  const status = { playerState: getPlayerState(), idleReason, mediaInfo };
  // Until play() has finished, the tracks and the seek range are not settled, so only the basic
  // status is returned.
  if (!isReady) return status;

  // The id is derived from the position: the first language is 100, the second 101.
  // setActiveTrackIds reverses this, so both must use the order of getAudioTracks.
  const audio = getAudioTracks().map((tracks, index) => ({
    id: FIRST_AUDIO_ID + index,
    type: 'audio',
    language: tracks[0].language,
    name: tracks[0].label,
    isActive: tracks.some(track => track.active),
  }));
  const { start, end } = player.seekRange();
  return {
    ...status,
    activeTrackIds: [audio.find(track => track.isActive)?.id, activeTextId].filter(
      Number.isInteger,
    ),
    liveSeekableRange: player.isLive() ? { startTime: start, endTime: end } : null,
    mediaInfo: {
      ...mediaInfo,
      streamDuration: player.isLive() ? undefined : video.duration,
      mediaTracks: [...audio, ...(mediaInfo.mediaTracks ?? [])],
    },
  };
}

function report() {
  const status = getStatus();
  const state = status && (media.error ?? status.idleReason ?? status.playerState);
  statusLine.value = status ? `${media.mediaInfo.metadata?.title}: ${state}` : 'Ready to cast';
  video.hidden = !media?.isReady || Boolean(media.idleReason);
  events.dispatchEvent(new CustomEvent('status', { detail: status }));
}

function finish(idleReason, error) {
  // The first reason stands: a later stop or error does not overwrite it.
  if (!media || media.idleReason) return;
  // Must come before the idle reason is set, because sendBeacon skips media that is idle. It reads
  // the position before its first await, so the pause below does not affect it.
  sendBeacon();
  Object.assign(media, { idleReason, error });
  video.pause();
  report();
}

/** Records the position in the user's history, from where the app continues. */
async function sendBeacon() {
  const current = media;
  if (!current?.isReady || current.idleReason) return;
  const { authorisationToken, realm, beacon } = current.session;
  const { endpoint, ...viewing } = beacon;
  // A live stream has no progress; JSON.stringify then leaves the undefined field out of the body.
  const progress = current.player.isLive() ? undefined : Math.round(video.currentTime);
  const response = await fetch(endpoint, {
    method: 'POST',
    headers: {
      Authorization: `Bearer ${authorisationToken}`,
      Realm: realm,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify({ ...viewing, progress }),
  }).catch(() => undefined);
  // The TV may have loaded something else while the request was under way, so a refusal ends only
  // the media it was sent for. A network failure gives no response and is ignored.
  if (media === current && BEACON_REFUSALS.includes(response?.status)) {
    finish('error', `The backend refused the viewing (${response.status})`);
  }
}

let unloaded;

function unload() {
  sendBeacon();
  // Adds this player's teardown to any earlier ones. The next load waits for them all, since the
  // players share one video element. The last beacon goes first, while `media` is still set.
  unloaded = Promise.all([unloaded, media?.player?.destroy()]);
  media = undefined;
}

/**
 * A JSON.stringify replacer for the request shown on the page: inside the serialized session,
 * `"authorisationToken":"abc"` becomes `"authorisationToken":"…"`. The request itself is
 * unchanged.
 */
const hideTokens = (key, value) =>
  key === 'chromecastSessionSerialized' ? value.replace(/(Token":")[^"]+/g, '$1…') : value;

async function load(request, { fails }) {
  unload();
  const { mediaInfo } = request;
  const current = { mediaInfo, textTracks: new Map() };
  // Set before the first await, so that `media === current` later tells whether another load or a
  // reset has taken over. A load that was overtaken still rejects, but leaves the new media's
  // status alone.
  media = current;
  document.querySelector('#tv-request').textContent = JSON.stringify(request, hideTokens, 2);
  report();
  try {
    await Promise.all([loadShaka(), unloaded]);
    if (fails || media !== current) throw new Error('The stream could not be loaded');
    current.session = readSession(mediaInfo);
    await play(current, request);
  } catch (error) {
    if (media === current) finish('error', error.message ?? `Player error ${error.code}`);
    throw error;
  }
}

async function play(current, request) {
  const { contentUrl, contentType, customData, mediaTracks = [] } = request.mediaInfo;
  const player = new window.shaka.Player();
  current.player = player;
  player.addEventListener('error', ({ detail }) => {
    // Shaka also reports errors it can recover from; only a critical one ends the playback.
    const isCritical = detail.severity === window.shaka.util.Error.Severity.CRITICAL;
    if (isCritical && media === current) finish('error', `Player error ${detail.code}`);
  });
  await player.attach(video);
  await player.load(contentUrl, getStart(request), contentType);
  // Maps the ids that the sender chose to Shaka's own tracks, for setActiveTrackIds to look up.
  // The tracks can be added only after the stream has loaded.
  for (const { id, contentId, contentType: type, language } of mediaTracks) {
    current.textTracks.set(
      id,
      await player.addTextTrackAsync(contentId, language, 'subtitles', type),
    );
  }
  player.selectTextTrack(null);
  const preferred = player
    .getAudioTracks()
    .find(it => it.language === customData.activeAudioTrackLang);
  if (preferred) player.selectAudioTrack(preferred);
  // Opens the way for commands, beacons and the full status, so it comes after the tracks are in
  // place.
  current.isReady = true;
  if (request.autoplay) resume();
  report();
}

// A pause or a new load may interrupt the call, which the status then reports.
const resume = () => video.play().catch(() => {});

/** Like a real receiver, it reports its status after each command. */
const command =
  run =>
  (...parameters) => {
    // The sender sees this as a rejected call; once the media is idle, it takes a new load to play
    // again.
    if (!media?.isReady || media.idleReason) throw new Error('Nothing is playing');
    run(...parameters);
    report();
  };

export const receiver = {
  load,
  getStatus,
  getPosition: () => (media?.isReady ? video.currentTime : null),
  onStatus: listener => events.addEventListener('status', ({ detail }) => listener(detail)),
  play: command(resume),
  pause: command(() => video.pause()),
  stop: command(() => finish('cancelled')),
  seek: command(({ position, relative }) => {
    const { start, end } = media.player.seekRange();
    // The target is kept within the seekable range: 30 seconds back from 20 in a range of 0 to 100
    // gives -10, which becomes 0.
    const target = position + (relative ? video.currentTime : 0);
    video.currentTime = Math.min(end, Math.max(start, target));
  }),
  /** The audio stays as it is unless the list names another track. */
  setActiveTrackIds: command(ids => {
    // With [101, 2], the second language is selected through its first track, and text track 2 is
    // shown. A list without a known text id turns the subtitles off.
    const audio = getAudioTracks().find((_, index) => ids.includes(FIRST_AUDIO_ID + index));
    if (audio) media.player.selectAudioTrack(audio[0]);
    media.activeTextId = ids.find(id => media.textTracks.has(id));
    media.player.selectTextTrack(media.textTracks.get(media.activeTextId) ?? null);
  }),
  reset() {
    unload();
    report();
  },
};

for (const name of ['playing', 'waiting', 'seeked', 'pause']) {
  // At the end of the stream the browser fires `pause` before `ended`; skipping it avoids a paused
  // status just before the finished one.
  video.addEventListener(name, () => media?.isReady && !video.ended && report());
}
for (const name of ['seeked', 'pause']) video.addEventListener(name, sendBeacon);
video.addEventListener('ended', () => finish('finished'));
setInterval(() => video.paused || sendBeacon(), BEACON_INTERVAL);
document.querySelector('#tv-remote').addEventListener('click', () => {
  // Only the video is changed here; its `playing` and `pause` events then report the new status to
  // the sender.
  if (media?.isReady && !media.idleReason) video.paused ? resume() : video.pause();
});
report();
