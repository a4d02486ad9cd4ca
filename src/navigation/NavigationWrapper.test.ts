/*
 * Checks, against scripted navigation, when guarded commands are dropped and when they run side by
 * side. Each test starts from a fresh app root, fires commands with or without waiting between
 * them, and then reads the top screen or the overlays.
 */
import { Provider } from 'react-redux';
import { AppScreenState, Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { getStore } from '@/store';
import { setupServices } from '@/testing/setupServices';
import { NavigationWrapper } from './NavigationWrapper';
import { buildRootLayout } from './rootLayout';

beforeAll(setupServices);

registerScreens(Provider, getStore());

const page = (id: string) => ({ component: { id, name: Screens.NEWS } });
const { push, showOverlay, dismissOverlay } = NavigationWrapper;

beforeEach(() => {
  navigation.reset();
  return navigation.setRoot(buildRootLayout(AppScreenState.APP));
});

test('a double tap opens one screen, and the next tap another', async () => {
  // Pushes share one key whatever their layout, so the second resolves without running. The key is
  // freed once the first settles, which lets the third through.
  await Promise.all([push('', page('first')), push('', page('second'))]);
  expect(navigation.top()?.id).toBe('first');
  await push('', page('third'));
  expect(navigation.top()?.id).toBe('third');
});

test('overlays opened concurrently are deduplicated by screen', async () => {
  const splash = (id: string) => ({ component: { id, name: Screens.SPLASH } });
  // The key is the screen name: the toast reuses NEWS and passes, while the second SPLASH matches
  // a pending one.
  await Promise.all(
    [page('toast'), splash('first'), splash('second')].map(layout => showOverlay(layout)),
  );
  expect(navigation.tree().overlays.map(({ id }) => id)).toEqual(['toast', 'first']);
});

test('overlays dismissed concurrently all close', async () => {
  await showOverlay(page('sheet'));
  await showOverlay(page('toast'));
  await Promise.all([dismissOverlay('sheet'), dismissOverlay('toast')]);
  expect(navigation.tree().overlays).toEqual([]);
});

test('a failed command does not block the next one', async () => {
  // Both `popTo` calls share a key, so the last one works only if the failure released it.
  await NavigationWrapper.popTo('gone');
  await push('', page('first'));
  await push('', page('second'));
  await NavigationWrapper.popTo('first');
  expect(navigation.top()?.id).toBe('first');
});
