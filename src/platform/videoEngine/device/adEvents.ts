import type { OnReceiveAdEventData } from 'react-native-video';
import type { Session } from '../Session';

/** How long the content waits for an ad that does not start or has stopped making progress. */
const AD_TIMEOUT = 8000;

/** Follows the ad SDK, which renders the ads and makes their tracking calls. */
export function watchAds(session: Session, isClientSide: boolean) {
  let hangTimer: ReturnType<typeof setTimeout> | undefined;
  let isInBreak = false;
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

  function endBreak() {
    stopWaiting();
    isInBreak = false;
    adsInBreak = 0;
    session.reportAdEnded();
  }

  function onEvent({ event }: OnReceiveAdEventData) {
    switch (event) {
      case 'CONTENT_PAUSE_REQUESTED':
        isInBreak = true;
        return waitForAd();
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
      case 'PAUSED':
      case 'RESUMED':
        return session.reportPaused(event === 'PAUSED');
      case 'COMPLETED':
      case 'SKIPPED':
        return session.reportAdEnded();
      case 'CONTENT_RESUME_REQUESTED':
      case 'AD_BREAK_ENDED':
      case 'ALL_ADS_COMPLETED':
      case 'ERROR':
        return endBreak();
    }
  }

  waitForAd();
  return {
    onEvent,
    stopWaiting,
    get isInBreak() {
      return isInBreak;
    },
  };
}
