/*
 * Connects the sender to whichever SDK `loadSdk` provides. Commands wait for the SDK and are
 * passed on, while its status snapshots go through `handleStatus`, which compares them with what
 * was last emitted and notifies the listeners. The last payloads, the pending load and the wait
 * for a first frame are shared between these paths: `start` sets them and a lost connection clears
 * them. The SDK's events arrive only after a first call has loaded it.
 */
import isEqual from 'fast-deep-equal';
import type { CastSdk, SdkMediaStatus } from './sdk';
import { toCastState, toLoadRequest, toMediaState, toQueuedItem, toTracks } from './translate';
import type { CastEvents, CastMediaInfo, CastPort, MediaState } from './types';

type Listeners = { [Name in keyof CastEvents]: Set<(payload: CastEvents[Name]) => void> };

/** Turns the SDK's status snapshots into the sender's events. The SDK loads on first use. */
export function createCastPort(loadSdk: () => Promise<CastSdk | undefined>): CastPort {
  const listeners: Listeners = {
    VLK_DEVICES_STATE: new Set(),
    VLK_SESSION_MANAGER_QUEUED_ITEMS: new Set(),
    VLK_SESSION_MANAGER_ACTIVE_TRACKS: new Set(),
    VLK_SESSION_MANAGER_UPDATED_TRACKS: new Set(),
  };
  // Keeping the promise rather than the SDK lets calls that arrive during loading share one load,
  // so the SDK's listeners are attached once.
  let sdkPromise: Promise<CastSdk | undefined> | undefined;
  let lastPayloads: Partial<CastEvents> = {};
  /** The load that the receiver has not responded to yet. */
  let pendingLoad: CastMediaInfo | undefined;
  let isAwaitingFirstFrame = false;

  // The payload is remembered before the listeners run, so a listener that causes another event
  // compares against the current value. Looping over a copy means that listeners added meanwhile
  // wait for the next event.
  function emit<Name extends keyof CastEvents>(name: Name, payload: CastEvents[Name]) {
    lastPayloads[name] = payload;
    for (const listener of [...listeners[name]]) listener(payload);
  }

  // Payloads are rebuilt from each snapshot, so they are compared by content; by reference, equal
  // track lists would look new every time.
  function emitChange<Name extends keyof CastEvents>(name: Name, payload: CastEvents[Name]) {
    if (!isEqual(lastPayloads[name], payload)) emit(name, payload);
  }

  function emitMediaState(state: MediaState) {
    if (state === 'VIDEO_PLAYING' && isAwaitingFirstFrame) {
      isAwaitingFirstFrame = false;
      emit('VLK_DEVICES_STATE', 'VIDEO_STARTED');
    }
    // Any other state is repeated, because it may be the response to a command that changed nothing.
    const isFinal = state === 'VIDEO_ENDED' || state === 'VIDEO_FAILED';
    (isFinal ? emitChange : emit)('VLK_DEVICES_STATE', state);
  }

  function handleStatus(status: SdkMediaStatus | null) {
    // Until the receiver responds, a status may still describe the previous media.
    if (pendingLoad) return;
    // The item and its tracks go out before the media state, so a listener that reacts to the
    // state already has them. An idle status has no item and leaves the remembered tracks alone.
    const item = toQueuedItem(status);
    if (item) {
      // A session that resumes after a launch reports its media later than its connection.
      if (!isAwaitingFirstFrame) emitChange('VLK_SESSION_MANAGER_QUEUED_ITEMS', [item]);
      emitChange('VLK_SESSION_MANAGER_UPDATED_TRACKS', toTracks(status));
      emitChange('VLK_SESSION_MANAGER_ACTIVE_TRACKS', status?.activeTrackIds ?? []);
    }
    emitMediaState(toMediaState(status));
  }

  async function connectSdk() {
    const sdk = await loadSdk();
    sdk?.onMediaStatusUpdated(handleStatus);
    sdk?.onCastStateChanged(state => {
      // Forgetting the payloads lets the next session report the same item again. Dropping the
      // pending load also makes an unfinished `start` return without reporting a failure.
      if (state === 'notConnected' || state === 'noDevicesAvailable') {
        lastPayloads = {};
        pendingLoad = undefined;
        isAwaitingFirstFrame = false;
      }
      emit('VLK_DEVICES_STATE', toCastState(state));
    });
    return sdk;
  }
  // Resolves to undefined in a build without an SDK. `getCastState` relies on that to answer that
  // there are no devices, where calls through `getSdk` reject.
  const findSdk = () => (sdkPromise ??= connectSdk());

  async function getSdk() {
    const sdk = await findSdk();
    if (!sdk) throw new Error('This build has no cast SDK');
    return sdk;
  }
  const getStatus = async () => (await getSdk()).getMediaStatus();
  async function getQueuedItem() {
    // A session that has just resumed does not know the receiver's media yet.
    if (!(await getStatus())) await (await getSdk()).requestStatus();
    const status = await getStatus();
    // While a load is pending, its own item wins, since the status may still hold the previous
    // media.
    return pendingLoad?.customData.eventInfoSerialized ?? toQueuedItem(status);
  }

  return {
    emitter: {
      addListener: (name, listener) => void listeners[name].add(listener),
      removeAllListeners: name => listeners[name].clear(),
    },

    getCastState: async () => toCastState(await (await findSdk())?.getCastState()),
    getMediaState: async () => (pendingLoad ? 'VIDEO_STARTING' : toMediaState(await getStatus())),
    getTracks: async () => toTracks(await getStatus()),

    async getActiveTracks() {
      const status = await getStatus();
      // Filtering the full list gives the receiver's order and skips active ids that it has no
      // track for.
      return toTracks(status).filter(({ id }) => status?.activeTrackIds?.includes(id));
    },

    async getProgress() {
      const sdk = await getSdk();
      const [status, position] = await Promise.all([sdk.getMediaStatus(), sdk.getStreamPosition()]);
      // A live range of 100 to 400 is used as it is. A film of 64 seconds has no range and gives 0
      // to 64. With neither, the end is 0 and there is no progress to report.
      const start = status?.liveSeekableRange?.startTime ?? 0;
      const end = status?.liveSeekableRange?.endTime ?? status?.mediaInfo?.streamDuration ?? 0;
      return position !== null && end > start ? { position, start, end } : undefined;
    },

    getQueuedItem,
    async requestQueuedItems() {
      const item = await getQueuedItem();
      if (item) emit('VLK_SESSION_MANAGER_QUEUED_ITEMS', [item]);
    },

    // `info` doubles as the token of this load: after each await, a different `pendingLoad` means
    // that a newer load or a disconnect has taken over, and this call must stay silent. Two loads
    // therefore need separate `info` objects.
    async start(url, type, contentType, info) {
      pendingLoad = info;
      isAwaitingFirstFrame = true;
      lastPayloads = {};
      emitMediaState('VIDEO_STARTING');
      try {
        await (await getSdk()).loadMedia(toLoadRequest(url, type, contentType, info));
        const status = await getStatus();
        if (pendingLoad !== info) return;
        // Has to be cleared first, because `handleStatus` ignores everything while a load is
        // pending.
        pendingLoad = undefined;
        handleStatus(status);
      } catch {
        // A load also rejects when a newer one replaces it, or when the session ends.
        if (pendingLoad !== info) return;
        pendingLoad = undefined;
        emitMediaState('VIDEO_FAILED');
      }
    },

    setActiveTracks: async ids => (await getSdk()).setActiveTrackIds(ids.map(Number)),
    seek: async (milliseconds, relative = true) =>
      (await getSdk()).seek({ position: milliseconds / 1000, relative }),
    play: async () => (await getSdk()).play(),
    pause: async () => (await getSdk()).pause(),
    stop: async () => (await getSdk()).stop(),
    disconnect: async () => (await getSdk()).endSession(),
  };
}
