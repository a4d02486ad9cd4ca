/*
 * Drives the orientation manager through scripted rotation, app state and navigation, as on a
 * phone. The tests start sessions or lock directly, turn the device, and compare the manager's
 * state, the applied device lock and the window's bars. The manager keeps its state at module
 * level, so it carries over from test to test unless a session is ended.
 */
import { appState } from '@/platform/appState/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { getWindowOptions } from '@/platform/navigation/windowOptions';
import { orientation as device } from '@/platform/orientation/index.scripted';
import { type OrientationChange, OrientationManager } from './OrientationManager';

const componentId = 'player';
const inline = { componentId, orientation: 'portrait', enableRotation: true } as const;
const fullScreen = { componentId, orientation: 'landscape', isFullScreen: true } as const;
const getWindow = () => getWindowOptions(navigation.tree());

beforeEach(() => navigation.setRoot({ component: { id: componentId, name: 'home' } }));
// The app returns to the foreground first, because the lock made by `endSession` would otherwise
// hide the bars again.
afterEach(() => {
  appState.change('active');
  OrientationManager.endSession(componentId);
});

test('a phone follows its rotation into full screen and back', () => {
  OrientationManager.startSession(inline);
  const changes: OrientationChange[] = [];
  const stop = OrientationManager.startListener(change => changes.push(change));

  // Only the first turn causes a lock. FACE-UP has no target orientation, and LANDSCAPE-LEFT asks
  // for the landscape that is already set, so the lock stays on the right side.
  for (const heldAs of ['LANDSCAPE-RIGHT', 'FACE-UP', 'LANDSCAPE-LEFT'] as const) {
    device.turn(heldAs);
  }
  stop();
  expect(changes).toEqual([
    { orientation: 'landscape', isLandscape: true, isFullScreen: true, landscapeSide: 'right' },
  ]);
  expect(device.getAppliedLock()).toBe('landscapeRight');
  expect(getWindow()).toMatchObject({
    isStatusBarVisible: false,
    isNavigationBarVisible: false,
    isHomeIndicatorHidden: true,
  });

  device.turn('PORTRAIT-UPSIDEDOWN');
  expect(device.getAppliedLock()).toBe('portrait');
  expect(getWindow()).toMatchObject({
    isStatusBarVisible: true,
    isNavigationBarVisible: true,
    isHomeIndicatorHidden: false,
  });
});

test('the full-screen control toggles a phone, and the end of the session resets it', () => {
  OrientationManager.startSession(inline);
  // The `false` is ignored on a phone: the call flips portrait to full screen, and without a side
  // the lock is plain landscape.
  OrientationManager.setFullScreen(false, componentId);
  expect([OrientationManager.isFullScreen, device.getAppliedLock()]).toEqual([true, 'landscape']);
  OrientationManager.endSession(componentId);
  expect([OrientationManager.isFullScreen, device.getAppliedLock()]).toEqual([false, 'portrait']);
});

test('a session without rotation stays as it is, and no ended session reacts afterwards', () => {
  OrientationManager.startSession({ ...inline, componentId: 'embed' });
  // Rotation is switched off for the whole manager, so the listener that 'embed' still holds has
  // no effect either.
  OrientationManager.startSession({ ...fullScreen, enableRotation: false });
  device.turn('PORTRAIT');
  OrientationManager.setFullScreen(false, componentId);
  expect(OrientationManager.isLandscape()).toBe(true);

  OrientationManager.endSession('embed');
  // This session switches rotation on again and ending it does not switch it off, so only the
  // removed listeners keep the turn below from flipping the screen.
  OrientationManager.startSession(inline);
  OrientationManager.endSession(componentId);
  device.turn('LANDSCAPE-LEFT');
  expect(OrientationManager.isLandscape()).toBe(false);
});

test.each([
  ['shown for an upright page', false],
  ['hidden in full screen', true],
])('the system bars are hidden in the background, and on return %s', (_, isFullScreen) => {
  const getBars = () => [getWindow().isStatusBarVisible, getWindow().isNavigationBarVisible];
  appState.change('background');
  // The bars are hidden here even for the upright page, since the app is in the background.
  // Becoming active recomputes them from this latest lock.
  OrientationManager.lock(isFullScreen ? fullScreen : inline);
  expect(getBars()).toEqual([false, false]);
  appState.change('active');
  expect(getBars()).toEqual([!isFullScreen, !isFullScreen]);
});
