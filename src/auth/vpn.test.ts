/*
 * Drives a signed-in app against a backend whose reply carries the `outside-region: VPN` header,
 * and counts the alerts that the scripted platform records.
 */
import { Screens } from '@/config/screens';
import { NavigationState } from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { http } from '@/services/dependencyManager';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { getSessionUser } from '.';

test('a VPN is blocked with one alert, only on the sign-in screen of a realm that forbids it', async () => {
  const app = await setupSignedInApp();
  await app.backend.override('GET', '/anything', {
    headers: { 'outside-region': 'VPN' },
    body: {},
  });
  const request = () => http().get('/anything', { useAuth: false });
  const currentScreen = jest.spyOn(NavigationState, 'componentName', 'get');

  // Two cases that must stay silent: the sign-in screen of a realm that allows a VPN, then another
  // screen of a realm that forbids it.
  await overrideRealm({ vpnAllowed: true });
  currentScreen.mockReturnValue(Screens.LOGIN);
  await request();
  await overrideRealm({ vpnAllowed: false, fullGuestAccess: 'DISALLOWED' });
  currentScreen.mockReturnValue(Screens.HOME);
  await request();
  expect(alert.shown).toHaveLength(0);

  currentScreen.mockReturnValue(Screens.LOGIN);
  // Both replies arrive while the first alert is still open, so only one is shown.
  await Promise.all([request(), request()]);
  expect(alert.shown).toMatchObject([{ title: '', cancelable: false }]);
  expect(getSessionUser()).toBeDefined();
  // Pressing the button lowers the flag and logs out, which lets the next request raise a second
  // alert.
  alert.shown[0]?.buttons[0]?.onPress?.();
  await waitUntil(() => getSessionUser() === undefined);
  await request();
  expect(alert.shown).toHaveLength(2);
});
