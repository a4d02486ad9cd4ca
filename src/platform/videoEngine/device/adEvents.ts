import { Platform } from 'react-native';
import type { OnReceiveAdEventData } from 'react-native-video';
import type { Session } from '../Session';

/** How long the content waits for an ad that does not start or has stopped making progress. */
const AD_TIMEOUT = 8000;
/** How long the ad SDK may take to open a stream with server-side ads. */
const SERVER_SIDE_TIMEOUT = 15_000;

/**
 * Follows the ad SDK, which renders the ads and makes their tracking calls. Only Android reports
 * the content's pause and resume, so on iOS a break is inferred from its ads. `onNoStream` is called
 * when the SDK opens no stream with server-side ads, because iOS does not report that.
 */
export function watchAds(
  session: Session,
  type: 'csai' | 'ssai' | undefined,
  onNoStream: () => void,
) {
  const isClientSide = type === 'csai';
  let hangTimer: ReturnType<typeof setTimeout> | undefined;
  const infersBreaks = isClientSide && Platform.OS === 'ios';
  let isAdLoaded = false;
  let isInBreak = false;
  let hasEndedBreak = false;
  let adsInBreak = 0;

  const stopWaiting = () => clearTimeout(hangTimer);

  /** The SDK cannot be told to drop an ad, so a hanging one ends with a reload without ads. */
  function waitForAd() {
    stopWaiting();
    if (!isClientSide) return;
    hangTimer = setTimeout(
      () => (session.state.isPaused ? waitForAd() : session.reload()),
      AD_TIMEOUT,
    );
  }

  function startBreak() {
    isInBreak = true;
    waitForAd();
  }

  function endBreak() {
    stopWaiting();
    hasEndedBreak ||= isInBreak;
    isAdLoaded = false;
    isInBreak = false;
    adsInBreak = 0;
    session.reportAdEnded();
  }

  function onEvent({ event }: OnReceiveAdEventData) {
    switch (event) {
      case 'LOADED':
        isAdLoaded = infersBreaks;
        return;
      case 'CONTENT_PAUSE_REQUESTED':
        return startBreak();
      case 'AD_BUFFERING':
        return waitForAd();
      case 'AD_PROGRESS':
      case 'AD_CAN_PLAY':
      case 'FIRST_QUARTILE':
      case 'MIDPOINT':
      case 'THIRD_QUARTILE':
        return stopWaiting();
      case 'STARTED':
        stopWaiting();
        isInBreak = true;
        adsInBreak += 1;
        // The library passes on nothing about the ad itself.
        return session.reportAdStarted({
          id: '',
          duration: 0,
          position: adsInBreak,
          count: adsInBreak,
          hasOwnControls: true,
        });
      // The `paused` prop must follow, or the play button could not change it back.
      case 'PAUSED':
        return session.state.ad && session.handle.pause();
      case 'RESUMED':
        return session.handle.play();
      case 'COMPLETED':
      case 'SKIPPED':
        // An ad can be paused on its way out, which must not hold up the content.
        if (session.state.ad) session.handle.play();
        return infersBreaks ? endBreak() : session.reportAdEnded();
      case 'CONTENT_RESUME_REQUESTED':
      case 'AD_BREAK_ENDED':
      case 'ALL_ADS_COMPLETED':
      case 'ERROR':
        return endBreak();
    }
  }

  if (type === 'ssai') hangTimer = setTimeout(onNoStream, SERVER_SIDE_TIMEOUT);
  else waitForAd();
  return {
    onEvent,
    startBreak,
    stopWaiting,
    /** On iOS, content that now stops is making way for the ad. */
    get isAdLoaded() {
      return isAdLoaded;
    },
    get isInBreak() {
      return isInBreak;
    },
    get hasEndedBreak() {
      return hasEndedBreak;
    },
  };
}

export type AdWatch = ReturnType<typeof watchAds>;
