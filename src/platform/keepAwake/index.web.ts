import type { KeepAwakePort } from './types';

export const keepAwake: KeepAwakePort = {
  hold() {
    let lock: Promise<WakeLockSentinel | undefined> | undefined;

    // The browser releases the lock when the page is hidden, so it is requested again on return.
    function request() {
      if (document.visibilityState !== 'visible') return;
      // The API is missing without HTTPS, and refuses in battery-saver mode.
      lock = navigator.wakeLock?.request('screen').catch(() => undefined);
    }

    request();
    document.addEventListener('visibilitychange', request);
    return () => {
      document.removeEventListener('visibilitychange', request);
      lock?.then(sentinel => sentinel?.release());
    };
  },
};
