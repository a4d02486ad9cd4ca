import type { Session } from '../Session';
import { fetchAds, track, type VastAd, VastError } from './vast';
import { appendVideo, removeVideo, reportSystemPauses, setVideoPaused } from './videoElement';

/** How long the content waits for the ad tag, and for an ad that makes no progress. */
const AD_TIMEOUT = 4000;
const QUARTILES = ['firstQuartile', 'midpoint', 'thirdQuartile'];

/**
 * Requests the ads at once, and later plays them in an element of their own while the content
 * buffers. The library's own VAST support follows no wrappers and has no timeouts.
 */
export function createPreRoll(
  session: Session,
  adTagUrl: string,
  container: HTMLElement,
  signal: AbortSignal,
) {
  // An ad tag that fails or takes too long has no ads.
  const timeout = AbortSignal.timeout(AD_TIMEOUT);
  const request = fetchAds(adTagUrl, AbortSignal.any([signal, timeout])).catch(() => []);
  let current: { video: HTMLVideoElement; skip(): void } | undefined;
  let isMuted = false;

  /** Resolves when the ad is over for any reason, with false if it hung. */
  function playAd(ad: VastAd, position: number, count: number) {
    const video = appendVideo(container);
    const listeners = new AbortController();
    const on = (type: string, listener: () => void) =>
      video.addEventListener(type, listener, { signal: listeners.signal });
    let hangTimer: ReturnType<typeof setTimeout> | undefined;
    let hasStarted = false;
    let trackedQuartiles = 0;
    const getSkippableIn = () =>
      ad.skipOffset === null ? null : Math.max(0, ad.skipOffset - video.currentTime);

    return new Promise<boolean>(resolve => {
      function finish(event?: 'complete' | 'skip' | 'error', errorCode?: number) {
        if (event) track(ad.tracking, event, errorCode);
        clearTimeout(hangTimer);
        listeners.abort();
        removeVideo(video);
        current = undefined;
        session.reportAdEnded();
        resolve(errorCode !== VastError.MEDIA_TIMEOUT);
      }

      function restartHangTimer() {
        clearTimeout(hangTimer);
        hangTimer = setTimeout(() => {
          if (!session.state.isPaused) finish('error', VastError.MEDIA_TIMEOUT);
        }, AD_TIMEOUT);
      }

      function reportProgress() {
        const { currentTime, duration } = video;
        const passed = Math.floor((currentTime / duration) * 4);
        for (const event of QUARTILES.slice(trackedQuartiles, passed)) track(ad.tracking, event);
        trackedQuartiles = Math.max(trackedQuartiles, passed);
        session.reportAdProgress({
          remaining: Math.max(0, duration - currentTime),
          skippableIn: getSkippableIn(),
        });
      }

      reportSystemPauses(session, video, listeners.signal);
      on('playing', () => {
        session.reportBuffering(false);
        if (hasStarted) return;
        hasStarted = true;
        for (const event of ['impression', 'creativeView', 'start']) track(ad.tracking, event);
        const { id, title, duration } = ad;
        session.reportAdStarted({ id, title, duration, position, count, hasOwnControls: false });
        reportProgress();
      });
      on('timeupdate', () => {
        restartHangTimer();
        if (hasStarted) reportProgress();
      });
      on('play', () => {
        restartHangTimer();
        if (hasStarted) track(ad.tracking, 'resume');
      });
      on('pause', () => hasStarted && !video.ended && track(ad.tracking, 'pause'));
      on('waiting', () => session.reportBuffering(true));
      on('ended', () => finish('complete'));
      on('error', () => finish('error', VastError.MEDIA_FAILED));
      signal.addEventListener('abort', () => finish(), { signal: listeners.signal });

      current = { video, skip: () => hasStarted && getSkippableIn() === 0 && finish('skip') };
      video.disablePictureInPicture = true;
      video.muted = isMuted;
      video.src = ad.mediaUrl;
      restartHangTimer();
      setVideoPaused(session, video, session.state.isPaused);
    });
  }

  return {
    /** Never rejects. After an ad that hung, the rest of the pod is dropped too. */
    async play() {
      session.reportBuffering(true);
      const ads = await request;
      for (const [index, ad] of ads.entries()) {
        if (signal.aborted || !(await playAd(ad, index + 1, ads.length))) return;
      }
    },
    setPaused: (isPaused: boolean) => current && setVideoPaused(session, current.video, isPaused),
    setMuted(muted: boolean) {
      isMuted = muted;
      if (current) current.video.muted = muted;
    },
    skip: () => current?.skip(),
  };
}
