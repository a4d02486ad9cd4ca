/*
 * Holds the state of one playback and decides what a command or a driver's report means at that
 * moment. State changes go through one method that drops equal values and publishes the rest,
 * while progress is published separately. Loading can happen repeatedly for the same session:
 * positions, track choices and ad history outlive the driver's player, and a seek that comes too
 * early waits for the first progress. One timer limits how long playback may wait for data, and
 * another delays a new attempt.
 */
import isEqual from 'fast-deep-equal';
import { clamp } from '@/utils/clamp';
import type { Driver } from './driver';
import { INITIAL_ENGINE_PROGRESS, INITIAL_ENGINE_STATE } from './initialState';
import { type Cue, fetchSubtitles, getCueText } from './subtitles';
import { findTrack, getSideLoadedTracks, mergeTextTracks, type SideLoadedTrack } from './tracks';
import type {
  Ad,
  AdProgress,
  AdTagParameters,
  EngineError,
  EngineEvent,
  EngineProgress,
  EngineSource,
  EngineState,
  MediaTrack,
  VideoEngineHandle,
  VideoEngineProps,
} from './types';

/** How long playback may wait for data before it fails, in milliseconds. */
const STALL_TIMEOUT = 30_000;
/**
 * The wait before `recover` loads again, in milliseconds. It is short enough for several attempts
 * within the stall timeout.
 */
const RELOAD_DELAY = 2000;
/** Buffering that starts this soon after a seek is caused by the seek. */
const SEEK_SETTLE_TIME = 1000;
/** Without date-time marks, libraries count from 1970 or report a negative number. */
const EARLIEST_DATE = Date.UTC(2001, 0);

/**
 * A target is turned into a position when the seek is carried out, because the live edge and the
 * dates move along with the progress.
 */
type SeekTarget = { position: number } | { date: number } | 'liveEdge';

export type SessionListener = Pick<
  VideoEngineProps,
  'onStateChange' | 'onProgress' | 'onAdProgress' | 'onEvent'
> & { onSeek?: () => void };

/**
 * The playback of one source, and the rules that do not depend on the library: the handle's
 * commands go down to a driver, and the driver's reports go up to the listeners.
 */
export class Session {
  state: EngineState;
  progress = INITIAL_ENGINE_PROGRESS;
  /** Whether the source has loaded at least once. */
  hasLoaded = false;
  /**
   * Stays true across reloads. From then on a load resumes at the last position instead of the
   * source's start, and requests no pre-roll.
   */
  hasStarted = false;
  readonly source: EngineSource;

  private driver?: Driver;
  private listeners: SessionListener[] = [];

  private hasShownAd = false;
  /**
   * False from an unload until the next `reportLoaded`. Progress and buffering reports are ignored
   * in between, and seeks are put off.
   */
  private isLoaded = false;
  private pendingSeek?: SeekTarget;
  private lastSeekAt = 0;
  private adTagParameters?: AdTagParameters;
  private adParametersExpireAt?: number;
  private readonly sideLoadedTracks: SideLoadedTrack[];
  /**
   * Undefined while no side-loaded track is chosen, and an empty array while the chosen one is
   * being fetched.
   */
  private sideLoadedCues?: Cue[];
  private stallTimer?: ReturnType<typeof setTimeout>;
  private reloadTimer?: ReturnType<typeof setTimeout>;

  constructor(source: EngineSource) {
    this.source = source;
    this.state = { ...INITIAL_ENGINE_STATE, isPaused: source.startsPaused ?? false };
    this.sideLoadedTracks = getSideLoadedTracks(source.subtitles ?? []);
    this.adTagParameters = source.ima?.adTagParameters;
    // Seconds become milliseconds, so 1,700,000,000 turns into 1,700,000,000,000. A missing or
    // zero end date turns the expiry check off.
    this.adParametersExpireAt = source.ima?.endDate && source.ima.endDate * 1000;
    if (source.startDate !== undefined) this.pendingSeek = { date: source.startDate };
  }

  /**
   * The driver is set before the state is published, because the stall timer starts only when
   * there is a driver.
   */
  start(driver: Driver, listeners: SessionListener[]) {
    this.driver = driver;
    this.listeners = listeners;
    this.publishState();
    this.load();
  }

  /**
   * The listeners go first, so they hear nothing of the teardown. The stall timer is cleared last,
   * because ending an ad during the unload publishes the state and can start the timer again.
   */
  release() {
    this.listeners = [];
    this.unload();
    this.driver = undefined;
    clearTimeout(this.stallTimer);
    this.stallTimer = undefined;
  }

  readonly handle: VideoEngineHandle = {
    play: () => {
      // Playing after the end starts over. The seek also sets the status back to ready.
      if (this.state.status === 'ended') this.seekUnlessInAd({ position: 0 });
      this.reportPaused(false);
      this.driver?.setPaused(false);
      // While playback was paused, the live window may have moved past the position. The check
      // skips a paused state, so the pause has to be lifted before it.
      this.recoverLiveWindow();
    },
    pause: () => {
      this.reportPaused(true);
      this.driver?.setPaused(true);
    },
    seekTo: position => this.seekUnlessInAd({ position }),
    seekToLiveEdge: () => this.seekUnlessInAd('liveEdge'),
    seekToDate: date => this.seekUnlessInAd({ date }),
    selectAudioTrack: id => {
      if (!this.state.audioTracks.some(track => track.id === id)) return;
      // Switching the audio can cause buffering as a seek does, so it should not count as a stall
      // either.
      this.lastSeekAt = Date.now();
      this.update({ audioTrackId: id });
      this.driver?.selectAudioTrack(id);
    },
    selectTextTrack: id => this.selectTextTrack(id),
    retry: () => {
      this.update({ status: 'loading', isPaused: false, isBuffering: false });
      this.reload();
    },
    skipAd: () => this.driver?.skipAd?.(),
    replaceAdTagParameters: parameters => {
      this.adTagParameters = parameters;
    },
    enterPictureInPicture: () => this.driver?.setPictureInPicture(true),
    exitPictureInPicture: () => this.driver?.setPictureInPicture(false),
    showAirPlayPicker: () => this.driver?.showAirPlayPicker?.(),
  };

  update(change: Partial<EngineState>) {
    // Values are compared by content, so a new array with the same tracks publishes nothing.
    const changed = Object.entries(change).filter(
      ([key, value]) => !isEqual(value, this.state[key as keyof EngineState]),
    );
    if (changed.length === 0) return;
    this.state = { ...this.state, ...Object.fromEntries(changed) };
    this.publishState();
  }

  emit(event: EngineEvent) {
    for (const listener of this.listeners) listener.onEvent?.(event);
  }

  reportTracks(audioTracks: MediaTrack[], audioTrackId: string | null, textTracks: MediaTrack[]) {
    const allTextTracks = mergeTextTracks(this.sideLoadedTracks, textTracks);
    // A reload keeps the user's choice, which `reportLoaded` selects again.
    const keepsChoice = !this.isLoaded && this.hasLoaded;
    this.update({ audioTracks, textTracks: allTextTracks, ...(!keepsChoice && { audioTrackId }) });
  }

  /** The tracks are reported before this call, and the first progress after it. */
  reportLoaded(isLive: boolean) {
    // The status is read before the update below changes it. A source that was already ready and
    // loads again therefore emits no second `loaded` event.
    const { status, audioTracks, audioTrackId, textTracks, textTrackId } = this.state;
    // The source's preferred languages count for the first load. Later loads restore the ids in
    // the state, which hold the user's choice.
    const { audioLanguage, textLanguage }: Partial<EngineSource> = this.hasLoaded
      ? {}
      : this.source;
    const audioId = findTrack(audioTracks, audioLanguage)?.id ?? audioTrackId;
    const textId = findTrack(textTracks, textLanguage)?.id ?? textTrackId;
    this.isLoaded = true;
    this.hasLoaded = true;
    if (audioId) this.handle.selectAudioTrack(audioId);
    if (textId) this.selectTextTrack(textId);
    this.update({ status: 'ready', isLive, isBuffering: false });
    if (status === 'loading') this.emit({ type: 'loaded' });
  }

  reportProgress({ date, ...progress }: EngineProgress) {
    if (!this.isLoaded) return;
    this.progress = { ...progress, date: date !== null && date > EARLIEST_DATE ? date : null };
    // The waiting target is taken out after the new progress is stored, because `seek` needs the
    // seekable range and date from it. The steps below then work with the position after the seek.
    const target = this.pendingSeek;
    this.pendingSeek = undefined;
    if (target) this.seek(target);
    this.publishProgress();
    this.recoverLiveWindow();
    this.checkAdParameters();
  }

  reportPlaying() {
    if (this.hasStarted) return;
    this.hasStarted = true;
    this.emit({ type: 'started' });
  }

  reportPaused(isPaused: boolean) {
    // A command and the driver may both report the same pause. Comparing with the earlier value
    // keeps that to one ad event.
    const { ad, isPaused: wasPaused } = this.state;
    this.update({ isPaused, ...(!isPaused && { isAutoplayBlocked: false }) });
    if (ad && isPaused !== wasPaused) this.emit({ type: isPaused ? 'adPaused' : 'adResumed', ad });
  }

  reportBuffering(isBuffering: boolean) {
    if (!this.isLoaded || this.state.isBuffering === isBuffering) return;
    this.update({ isBuffering });
    // Buffering 400 ms after a seek belongs to the seek, while buffering after 1500 ms is reported
    // as a stall.
    const isSeeking = Date.now() - this.lastSeekAt < SEEK_SETTLE_TIME;
    if (isBuffering && this.hasStarted && !isSeeking) this.emit({ type: 'stalled' });
  }

  reportInStreamCue(text: string) {
    // An empty array counts as true here, so in-stream text is held back even while a side-loaded
    // file is still being fetched.
    if (this.state.textTrackId && !this.sideLoadedCues) this.showCue(text);
  }

  reportEnded() {
    if (this.state.status !== 'ready') return;
    this.update({ status: 'ended', isBuffering: false, cueText: '' });
    this.emit({ type: 'ended' });
  }

  reportAdStarted(ad: Ad) {
    // Ends an ad that is still open, so that each `adStarted` follows the `adEnded` of the ad
    // before it.
    this.reportAdEnded();
    this.hasShownAd = true;
    this.update({ ad, cueText: '' });
    this.emit({ type: 'adStarted', ad });
  }

  reportAdProgress(progress: AdProgress) {
    for (const listener of this.listeners) listener.onAdProgress?.(progress);
  }

  reportAdEnded() {
    const { ad } = this.state;
    if (!ad) return;
    this.update({ ad: null });
    this.emit({ type: 'adEnded', ad });
  }

  /** For an error that may pass: buffers and loads again, until the stall timeout. */
  recover() {
    // This has to come before the unload, after which buffering reports are ignored.
    this.reportBuffering(true);
    this.rememberPosition();
    this.unload();
    this.reloadTimer = setTimeout(() => this.load(), RELOAD_DELAY);
  }

  fail(error: EngineError) {
    if (this.state.status === 'failed') return;
    // The position is kept for a later retry. The failed status set below also stops the stall
    // timer.
    this.rememberPosition();
    this.unload();
    this.update({ status: 'failed', isBuffering: false, cueText: '' });
    this.emit({ type: 'error', error });
  }

  /** Loads the source again where it was, without the pre-roll. */
  reload() {
    this.hasShownAd = true;
    this.rememberPosition();
    this.unload();
    this.load();
  }

  private load() {
    const { source, hasStarted, pendingSeek } = this;
    // A film that had reached 125 seconds resumes there, even if its source asks for a start at
    // 10. Live streams get no position and rely on a date, if there is one.
    const position = hasStarted ? this.progress.position : source.startPosition;
    this.driver?.load({
      startPosition: source.isLive || this.state.isLive ? undefined : position,
      startDate:
        typeof pendingSeek === 'object' && 'date' in pendingSeek ? pendingSeek.date : undefined,
      adTagUrl: hasStarted || this.hasShownAd ? undefined : source.adTagUrl,
      adTagParameters: this.adTagParameters,
    });
  }

  private unload() {
    clearTimeout(this.reloadTimer);
    // Cleared before the driver unloads, so that progress or buffering reported during the
    // teardown is ignored.
    this.isLoaded = false;
    this.driver?.unload();
    this.reportAdEnded();
  }

  /** A live stream's timeline can differ after a reload, but its dates do not. */
  private rememberPosition() {
    const { date } = this.progress;
    // A seek that is already waiting wins over the remembered date, and repeated failures keep the
    // first date.
    if (this.state.isLive && date !== null) this.pendingSeek ??= { date };
  }

  private seekUnlessInAd(target: SeekTarget) {
    if (!this.state.ad) this.seek(target);
  }

  private seek(target: SeekTarget) {
    // Until the first progress the seekable range is unknown, so the target waits. A later target
    // replaces an earlier one.
    if (!this.isLoaded || this.progress === INITIAL_ENGINE_PROGRESS) {
      this.pendingSeek = target;
      return;
    }
    const { seekable, date, position: from } = this.progress;
    const wanted = getTargetPosition(target, this.progress);
    if (wanted === undefined || Number.isNaN(wanted)) return;
    const position = clamp(wanted, getEarliestPosition(this), seekable.end);
    this.lastSeekAt = Date.now();
    // The new position is shown without waiting for the driver, and the date moves with it: from
    // 50 to 80 seconds adds 30,000 ms.
    this.progress = { ...this.progress, position, date: date && date + (position - from) * 1000 };
    if (this.state.status === 'ended' && position < seekable.end) this.update({ status: 'ready' });
    this.driver?.seek(position);
    this.publishProgress();
    for (const listener of this.listeners) listener.onSeek?.();
  }

  private recoverLiveWindow() {
    const { isLive, isPaused, ad } = this.state;
    const { position, seekable } = this.progress;
    // A position of 95 in a window that starts at 100 can no longer be played. The jump to the
    // live edge makes this condition false again, so the event is not repeated with each progress.
    if (!this.isLoaded || !isLive || isPaused || ad || position >= seekable.start) return;
    this.seek('liveEdge');
    this.emit({ type: 'behindLiveWindow' });
  }

  private checkAdParameters() {
    const expiry = this.adParametersExpireAt;
    // The stream's own date is preferred to the clock, because a viewer may be watching behind the
    // live edge. Clearing the expiry limits the event to one per session.
    if (!expiry || !this.state.isLive || (this.progress.date ?? Date.now()) < expiry) return;
    this.adParametersExpireAt = undefined;
    this.emit({ type: 'adParametersRequired' });
  }

  private async selectTextTrack(id: string | null) {
    const sideLoaded = this.sideLoadedTracks.find(track => track.id === id);
    // Each choice gets a new array, whose identity shows after the fetch whether the choice still
    // holds. If another track was chosen meanwhile, the late result is dropped.
    const placeholder: Cue[] = [];
    this.sideLoadedCues = sideLoaded && placeholder;
    this.update({ textTrackId: id, cueText: '' });
    this.driver?.selectInStreamTextTrack(sideLoaded ? null : id);
    if (!sideLoaded) return;

    const cues = await fetchSubtitles(sideLoaded.uri).catch(() => undefined);
    if (this.sideLoadedCues !== placeholder) return;
    this.sideLoadedCues = cues;
    if (cues) this.showCue(getCueText(cues, this.progress.position));
    // The menu shows that the subtitles are off, and choosing them again retries.
    else this.update({ textTrackId: null });
  }

  private showCue(text: string) {
    this.update({ cueText: this.state.ad || this.state.status !== 'ready' ? '' : text });
  }

  private publishProgress() {
    // The text follows each published position, including the one that a seek sets in advance.
    if (this.sideLoadedCues) this.showCue(getCueText(this.sideLoadedCues, this.progress.position));
    for (const listener of this.listeners) listener.onProgress?.(this.progress);
  }

  private publishState() {
    this.watchForStall();
    for (const listener of this.listeners) listener.onStateChange?.(this.state);
  }

  private watchForStall() {
    const { status, isBuffering, isPaused, ad } = this.state;
    // Ads and a paused player do not count as waiting, except while the source is loading. A
    // running timer is kept, so further updates do not extend the limit.
    if (this.driver && !ad && (status === 'loading' || (isBuffering && !isPaused))) {
      this.stallTimer ??= setTimeout(
        () => this.fail({ kind: 'network', code: 'timeout', message: 'No data arrived in time' }),
        STALL_TIMEOUT,
      );
    } else {
      clearTimeout(this.stallTimer);
      this.stallTimer = undefined;
    }
  }
}

/**
 * If position 40 has the date 12:00:00, a target of 12:00:30 gives position 70. Without a known
 * date the result is undefined, and the seek is dropped.
 */
function getTargetPosition(target: SeekTarget, { seekable, position, date }: EngineProgress) {
  if (target === 'liveEdge') return seekable.end;
  if ('position' in target) return target.position;
  return date === null ? undefined : position + (target.date - date) / 1000;
}

/** The start of a live window is about to slide out of it, so a seek stays a little inside. */
const LIVE_WINDOW_MARGIN = 8;

/**
 * In a live window from 100 to 160 a seek goes back to 108 at the earliest; in a recording with
 * the same range it reaches 100.
 */
const getEarliestPosition = ({ state, progress }: Session) =>
  progress.seekable.start + (state.isLive ? LIVE_WINDOW_MARGIN : 0);
