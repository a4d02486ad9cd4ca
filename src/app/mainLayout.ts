// This code is a chunk of its own, which loads while the splash is shown.
import '@/platform/keyboard';
import '@/store/lateSlices';
import { ContentSection } from '@/api/contentModel';
import { AuthenticationManager } from '@/auth';
import { Screens } from '@/config/screens';
import {
  getDefaultTab,
  navigateToGuestDestination,
  showPromoPopUp,
  updateTabLabels,
} from '@/navigation';
import { showPartitionsPopUp } from '@/navigation/showPartitionsPopUp';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { sharePlay } from '@/platform/sharePlay';
import { DeepLinkManager, DynamicLinkManager } from '@/routing/links';
import { areas } from '@/screens/areas';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { WebSocketManager } from '@/services/realtime';
import { isE2E } from '@/services/utilities';
import {
  dispatchFetchLiveEvents,
  dispatchFetchMenu,
  dispatchFetchPartitions,
  dispatchFetchPromo,
  dispatchGenerateXeoToken,
  getStore,
} from '@/store';
import { prefetchSection } from '@/store/content/prefetch';
import { getFirstPageRequest } from '@/store/content/sectionRequest';
import { getTranslations } from '@/store/language/selectors';
import { showPromo } from '@/store/promo/watchers';
import { pubnubChannels, pubnubConfig } from '@/store/realtime';
import { lazyModule } from '@/utils/lazyModule';
import { initCast, pauseCast, resumeCast } from './cast';
import { startDownloads } from './downloads';
import { withPush } from './push';
import { runOptionalStep } from './runStep';

const sharePlayModule = lazyModule(() => import('@/routing/ShareplayManager'));

showPromo.bindTo(showPromoPopUp);

export function connectRealtime() {
  WebSocketManager.setup({ pubnubConfig, dispatch: getStore().dispatch });
  if (!isE2E()) WebSocketManager.subscribeToChannels(pubnubChannels.liveWithHandlers());
}

export function initLinks() {
  runOptionalStep(DeepLinkManager.init);
  runOptionalStep(DynamicLinkManager.init);
}

/**
 * Requests the first tab's content or its chunk during the splash. The prepared root requests it too,
 * but 200 to 500 ms later, because it has to mount first.
 */
export async function prefetchFirstTab() {
  const { isLoggedIn, isGuest } = await AuthenticationManager.getState();
  const realm = DependencyManager.getRealmData();
  if (!realm || !isLoggedIn) return;
  if (getDefaultTab(!isGuest).screen === Screens.EVENTS) {
    await areas.discover.load();
  } else {
    prefetchSection(getFirstPageRequest({ section: ContentSection.HOME, layout: 'rows' }, realm));
  }
}

/** Fetches the data that belongs to the layout rather than to one of its tabs. */
export function fetchMainLayoutData() {
  dispatchFetchLiveEvents();
  dispatchFetchMenu();
  dispatchGenerateXeoToken();
  fetchMissingPartitions();
}

/** The launch prefetches the partitions, which fails if the backend is unreachable. */
function fetchMissingPartitions() {
  const { data, isFetching } = getStore().getState().partitions;
  if (SupportedFeatures.config.enablePartitions && data.length === 0 && !isFetching) {
    dispatchFetchPartitions();
  }
}

export function enterMainLayout() {
  withPush(push => push.handleFailedTokenRegistrations());
  fetchMainLayoutData();
  dispatchFetchPromo();
  runOptionalStep(startDownloads);
  showPartitionsPopUp();
}

/** Late labels reach the tab bar at once, and the pages with their next root. */
export function followLabels() {
  const { getState, subscribe } = getStore();
  let labels = getTranslations(getState());
  subscribe(() => {
    const previous = labels;
    labels = getTranslations(getState());
    if (labels !== previous) updateTabLabels();
  });
}

let isWatchingAppState = false;

/** Runs each time the main layout has come up, for example again after a sign-in. */
export function handleMainLayoutReady() {
  navigateToGuestDestination();
  runOptionalStep(handleInitialIntent);
  if (isWatchingAppState) return;
  isWatchingAppState = true;
  appState.onChange(handleAppStateChange);
  runOptionalStep(initCast);
  if (sharePlay.isAvailable) runOptionalStep(joinSharePlaySessions);
  withPush(push => push.createListeners());
}

/** Opens what launched the app. Each source acts once per process. */
export async function handleInitialIntent() {
  await runOptionalStep(DeepLinkManager.handleInitialUrl);
  runOptionalStep(DynamicLinkManager.handleInitialLink);
  withPush(push => push.handleInitialNotification());
}

/** Android sends no event for the link or notification that re-creates the UI of a live process. */
export function handleRelaunchIntent() {
  runOptionalStep(links.checkRelaunchUrl);
  withPush(push => push.handleInitialNotification());
}

async function joinSharePlaySessions() {
  (await sharePlayModule.loadInBackground()).ShareplayManager.onNewShareplayGroupSession();
}

/** The realtime service keeps missed messages for about this long, in milliseconds. */
const MESSAGE_LIFETIME = 600_000;
let wasActive = true;
let pausedAt = 0;

/** The realtime connection and the cast listeners are paused while the app is in the background. */
function handleAppStateChange(state: string) {
  const isActive = state === 'active';
  if (isActive === wasActive) return;
  wasActive = isActive;
  if (isActive) {
    WebSocketManager.reconnect();
    resumeCast();
    if (Date.now() - pausedAt > MESSAGE_LIFETIME) dispatchFetchLiveEvents();
  } else {
    pausedAt = Date.now();
    WebSocketManager.disconnect();
    pauseCast();
  }
}
