import { ContentSection } from '@/api/contentModel';
import { AuthenticationManager } from '@/auth';
import { Screens } from '@/config/screens';
import { getDefaultTab, navigateToGuestDestination, showPartitionsPopUp } from '@/navigation';
import { appState } from '@/platform/appState';
import { DependencyManager } from '@/services/dependencyManager';
import { WebSocketManager } from '@/services/realtime';
import {
  dispatchFetchLiveEvents,
  dispatchFetchMenu,
  dispatchFetchPromo,
  dispatchGenerateXeoToken,
} from '@/store';
import { prefetchSection } from '@/store/content/prefetch';
import { getFirstPageRequest } from '@/store/content/sectionRequest';

/** The content of the first page is asked for while the splash plays, so that the page has it. */
export async function askForHome() {
  const { isLoggedIn, isGuest } = await AuthenticationManager.getState();
  const realm = DependencyManager.getRealmData();
  if (realm && isLoggedIn && getDefaultTab(!isGuest).screen === Screens.HOME) {
    prefetchSection(getFirstPageRequest({ section: ContentSection.HOME, layout: 'rows' }, realm));
  }
}

/** What the main layout shows beyond the pages of its tabs. */
export function fetchForMainLayout() {
  dispatchFetchLiveEvents();
  dispatchFetchPromo();
  dispatchFetchMenu();
  dispatchGenerateXeoToken();
}

export function enterMainLayout(isGuest: boolean) {
  fetchForMainLayout();
  if (!isGuest) showPartitionsPopUp();
}

let isListening = false;

/** Once a screen of the main layout is up, it is left for what the user has come for. */
export function followIntents() {
  navigateToGuestDestination();
  if (isListening) return;
  isListening = true;
  listenWhileOnScreen();
}

/** In the background the app receives no realtime messages. */
function listenWhileOnScreen() {
  let wasActive = true;
  appState.onChange(state => {
    const isActive = state === 'active';
    if (isActive === wasActive) return;
    wasActive = isActive;
    if (isActive) {
      WebSocketManager.reconnect();
    } else {
      WebSocketManager.disconnect();
    }
  });
}
