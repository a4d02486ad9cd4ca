/*
 * Calls showSplashScreen with no overlay screen registered and checks that the store's splash flag
 * still goes from true to false, as an uncaught failure would leave it set.
 */
import { navigation } from '@/platform/navigation/index.scripted';
import { getStore } from '@/store';
import { setupServices } from '@/testing/setupServices';
import { showSplashScreen } from './overlays';

test('a splash overlay that cannot be shown does not hold the app on the loader', async () => {
  await setupServices();
  expect(getStore().getState().data.profile.showInitialSplashscreen).toBe(true);
  // No screen is registered, so the command fails.
  await showSplashScreen(true);
  expect(navigation.tree().overlays).toEqual([]);
  expect(getStore().getState().data.profile.showInitialSplashscreen).toBe(false);
});
