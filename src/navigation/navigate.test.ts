/*
 * Exercises the navigation helpers together on scripted navigation, with the real store and
 * registered screens. Commands change the scripted tree, appear events from it update
 * `NavigationState`, and the tests compare the two. Each test begins online on a new app root, but
 * the store is shared, so a language or lab setting outlives the test that chose it.
 */
import { Provider } from 'react-redux';
import { AppScreenState, Screens } from '@/config/screens';
import { goBack } from '@/platform/navigation/goBack';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { getStore } from '@/store';
import { update as updateConnection } from '@/store/connectionState/slice';
import '@/store/lateSlices';
import { LabActions } from '@/store/lab/slice';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupServices } from '@/testing/setupServices';
import {
  buildRootLayout,
  dismissOverlay,
  NavigationState,
  navigate,
  navigateToPlaylist,
  navigateToScreenOrTab,
  navigateToVideo,
  showOverlay,
  showToast,
} from '.';

beforeAll(setupServices);

registerScreens(Provider, getStore());
// Without this, `NavigationState` would not learn which screen is current, and the ids read from
// it below would be missing. It is registered before the first root is set, so that the root's own
// screen is seen too.
navigation.onComponentDidAppear(event =>
  NavigationState.handleComponentDidAppear(event, AppScreenState.APP),
);
/**
 * Gives unawaited commands and their appear events time to finish. Tests that leave it out check
 * what holds in the very same turn, or while a command is still pending.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 20));

beforeEach(async () => {
  navigation.reset();
  // The flag means offline: `false` puts the connection back after a test that cut it.
  getStore().dispatch(updateConnection(false));
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  await settled();
});

test('only screens that work offline open while offline', async () => {
  getStore().dispatch(updateConnection(true));
  const opened: Screens[] = [];
  for (const screen of [Screens.NEWS, Screens.DOWNLOADS]) {
    navigate({ componentId: 'home', screen }, () => opened.push(screen));
    await settled();
  }
  expect(opened).toEqual([Screens.DOWNLOADS]);
  expect(navigation.top()?.name).toBe(Screens.DOWNLOADS);

  // Still offline, so the playlist cannot open and must not leave a session id behind.
  navigateToPlaylist('home', { playlistInfo: { id: 1, type: 'PLAYLIST' } });
  expect(NavigationState.currentVideoSessionId).toBeUndefined();
});

test('a double tap on a playlist leaves no video session open', () => {
  // Nothing is awaited between the taps, so the second arrives before the first has finished.
  for (const _tap of ['first', 'second']) {
    navigateToPlaylist('home', { playlistInfo: { id: 1, type: 'PLAYLIST' } });
  }
  expect(NavigationState.currentVideoSessionId).toBeUndefined();
});

test('a link to a tab opens the tab of the newest root, with the props of the link', async () => {
  // Replaces the root from `beforeEach`, so that a tab id remembered from the older root would
  // lead nowhere.
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  navigateToScreenOrTab(Screens.SEARCH, { passProps: { initialQuery: 'final' } });
  await settled();
  expect(navigation.top()).toMatchObject({
    name: Screens.SEARCH,
    props: { initialQuery: 'final' },
  });
});

test('dismissing a toast restores the current screen, unless the user has navigated since', async () => {
  const home = NavigationState.componentId;
  showToast('Saved');
  await settled();
  const toast = String(NavigationState.componentId);
  // Makes sure that the toast did become the current component; otherwise the check after its
  // dismissal would prove nothing.
  expect(toast).not.toBe(home);
  await dismissOverlay(toast);
  expect(NavigationState.componentId).toBe(home);

  showToast('Saved');
  await settled();
  const next = String(NavigationState.componentId);
  // Opened from `home`, because the current id now belongs to the toast. Dismissing the toast must
  // then leave NEWS current and not bring `home` back.
  navigate({ componentId: String(home), screen: Screens.NEWS });
  await settled();
  await dismissOverlay(next);
  expect(NavigationState.componentName).toBe(Screens.NEWS);
});

test.each([
  [Screens.PROMO_POPUP, Screens.TOAST],
  [Screens.TOAST, Screens.PROMO_POPUP],
])('dismissing %s and then %s restores the screen below both', async (...order) => {
  // The pop-up lies below the toast. If it goes first, dismissing the toast must not restore the
  // pop-up, which is already gone.
  const home = NavigationState.componentId;
  await showOverlay({ screen: Screens.PROMO_POPUP });
  await showToast('Saved');
  await settled();
  for (const screen of order) {
    await dismissOverlay(String(navigation.getOverlays().find(({ name }) => name === screen)?.id));
  }
  expect(NavigationState.componentId).toBe(home);
});

test('isModal is true while any modal is open, whatever opens and closes above it', async () => {
  const open = async (type: 'push' | 'modal') => {
    // Opens from whatever is on top, so each screen lands above the one before, inside a modal if
    // one is open.
    navigate({ componentId: String(navigation.top()?.id), screen: Screens.NEWS, type });
    await settled();
    return NavigationState.isModal;
  };
  const back = async () => {
    goBack();
    await settled();
    return NavigationState.isModal;
  };
  expect(await open('push')).toBe(false);
  expect(await open('modal')).toBe(true);
  expect(await open('push')).toBe(true);
  expect(await open('modal')).toBe(true);
  showToast('Saved');
  // The three steps back close the second modal, then the screen pushed in the first modal, then
  // the first modal itself. The toast does not use up a step, and the first pushed screen remains.
  expect(await back()).toBe(true);
  expect(await back()).toBe(true);
  expect(await back()).toBe(false);
});

test('the side menu follows the reading direction', () => {
  // The side is worked out when the layout is built, so the language has to be selected before
  // each build. Ending on `en_US` leaves later tests reading left to right.
  const select = (setLanguage: string) =>
    getStore().dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });
  select('ar_AE');
  expect(buildRootLayout(AppScreenState.APP)).toMatchObject({ sideMenu: { side: 'right' } });
  select('en_US');
  expect(buildRootLayout(AppScreenState.APP)).toMatchObject({ sideMenu: { side: 'left' } });
});

test('with the mini player on, opening a video dismisses the modals that would cover it', async () => {
  getStore().dispatch(LabActions.update({ key: 'enableMiniPlayer', value: true }));
  navigate({ componentId: 'home', screen: Screens.PROFILE, type: 'modal' });
  await settled();
  navigateToVideo('home', { id: 1, type: 'VOD' });
  // Checked without settling, so the modal has to be gone as soon as the call returns.
  expect(navigation.tree().modals).toEqual([]);
  expect(getStore().getState().video.currentVideo?.id).toBe(1);
});

test('a video opens above a modal that is on its way, and the next one above what covers it', async () => {
  // Turned off explicitly, since the test above left the mini player on.
  getStore().dispatch(LabActions.update({ key: 'enableMiniPlayer', value: false }));
  navigate({ componentId: 'home', screen: Screens.PROFILE, type: 'modal' });
  // The profile modal has not been awaited, yet the player has to end up above it.
  navigateToVideo('home', { id: 2, type: 'VOD' });
  await settled();
  const player = navigation.top();
  expect(player?.name).toBe(Screens.VIDEO_OVERLAY);

  navigate({ componentId: String(player?.id), screen: Screens.NEWS });
  navigate({ componentId: 'home', screen: Screens.PREFERENCES, type: 'modal' });
  navigateToVideo('home', { id: 3, type: 'VOD' });
  await settled();
  // `toBe` compares identity: the player that was covered by a pushed screen and a modal is
  // uncovered and reused for video 3, with no second player opened.
  expect(navigation.top()).toBe(player);
  expect(getStore().getState().video.currentVideo?.id).toBe(3);
});

test('a video whose player does not open is not taken to be playing', async () => {
  navigateToVideo('home', { id: 4, type: 'VOD' });
  void navigation.dismissModal(navigation.top()?.id ?? '');
  // Requested while the first player's opening and dismissal are still under way. No player opens
  // for video 5, so the store has to keep 4 as the current video.
  navigateToVideo('home', { id: 5, type: 'VOD' });
  expect(navigation.isModalOpen()).toBe(false);
  expect(getStore().getState().video.currentVideo?.id).toBe(4);
  // Lets the commands still in progress finish before the test ends.
  await settled();
});
