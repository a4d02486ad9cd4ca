import { NavigationState, NavigationStateListeners } from '@/navigation';
import { appState } from '@/platform/appState';
import { isIos } from '@/services/utilities';
import { lazyModule } from '@/utils/lazyModule';

const consent = lazyModule(() => import('@/services/consent'));

/** Resolves at the first change of the app state on iOS, and at the first ready stack elsewhere. */
const whenAppReady = () =>
  new Promise<void>(resolve => {
    const onAppReady = () => {
      unsubscribe();
      resolve();
    };
    const unsubscribe = isIos()
      ? appState.onChange(onAppReady)
      : NavigationState.addEventListener(NavigationStateListeners.STACK_READY, onAppReady).remove;
  });

export async function initConsent() {
  // This subscribes first, because the app can be ready before the chunk or the SDK is.
  const appReady = whenAppReady();
  await (await consent.loadInBackground()).ConsentManager.init(appReady);
}

export async function askForConsent() {
  await (await consent.loadInBackground()).ConsentManager.askForConsent();
}
