import { ContentSection } from '../api/contentModel';
import { firstPageOf } from '../components/SectionWithBuckets/firstPage';
import { Screens } from '../config/screens';
import { getDefaultTab, navigateToGuestDestination, showPartitionsPopUp } from '../navigation';
import { appState } from '../platform/appState';
import { DependencyManager } from '../services/dependencyManager';
import { WebSocketManager } from '../services/realtime';
import { AuthenticationManager } from '../services/session';
import {
  dispatchFetchLiveEvents,
  dispatchFetchMenu,
  dispatchFetchPromo,
  dispatchGenerateXeoToken,
} from '../store';
import { askAhead } from '../store/content/headStart';
import * as features from './features';

/** The content of the first page is asked for while the splash plays, so that the page has it. */
export async function askForHome() {
  const { isLoggedIn, isGuest } = await AuthenticationManager.getState();
  const realm = DependencyManager.getRealmData();
  if (realm && isLoggedIn && getDefaultTab(!isGuest).screen === Screens.HOME) {
    askAhead(firstPageOf(ContentSection.HOME, realm));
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
  // Nobody waits for it: the system may ask the user, and the vendor's service may not answer.
  features.pushNotifications.handleFailedTokenRegistrations();
  fetchForMainLayout();
  if (!isGuest) showPartitionsPopUp();
}

let isListening = false;

/** Once a screen of the main layout is up, it is left for what the user has come for. */
export function followIntents() {
  navigateToGuestDestination();
  const isFirstTime = !isListening;
  isListening = true;
  if (isFirstTime) listenWhileOnScreen();
  handleInitialIntent();
  if (isFirstTime) {
    features.shareplay.onNewShareplayGroupSession();
    features.pushNotifications.createListeners();
  }
}

/** What opened the app: a link or a notification. */
async function handleInitialIntent() {
  await features.deepLinks.handleInitialUrl();
  features.dynamicLinks.handleInitialLink();
  features.pushNotifications.handleInitialNotification();
}

/** In the background the app hears neither the backend nor a cast device. */
function listenWhileOnScreen() {
  let wasActive = true;
  appState.onChange(state => {
    const isActive = state === 'active';
    if (isActive === wasActive) return;
    wasActive = isActive;
    if (isActive) {
      WebSocketManager.reconnect();
      features.cast.addChromecastEventListeners();
    } else {
      WebSocketManager.disconnect();
      features.cast.removeChromecastEventListeners();
    }
  });
}
