/*
 * Runs useBackHandler against scripted navigation and a scripted back button.
 */
import { renderHook } from '@testing-library/react-native';
import { back } from '@/platform/back/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { useBackHandler } from './useBackHandler';

test('an overlay that loads below a video takes no back press until the video closes', async () => {
  navigation.registerComponent('page', () => null);
  const open = (id: string) => ({ component: { id, name: 'page' } });
  await navigation.setRoot(open('home'));
  await navigation.showOverlay(open('picker'));
  await navigation.showModal(open('player'));
  renderHook(() => useBackHandler('picker'));

  // The modal lies above the picker, so the handler declines the press.
  expect(back.press()).toBe(false);
  await navigation.dismissModal('player');
  // Without an onPress callback, being on top is enough to consume the press.
  expect(back.press()).toBe(true);
});
