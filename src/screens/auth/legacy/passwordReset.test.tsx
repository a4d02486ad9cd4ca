/*
 * Drives the password reset screen through the scripted alert, shake and navigation modules and a
 * fake backend. The first test follows a form from a refused request to an accepted one; the
 * second follows a shake to a new environment and then checks that the screen stops listening once
 * it is left. Both read the shared `alert.shown` list, so each test has to start with it empty.
 */
import { act, screen } from '@testing-library/react-native';
import { environmentConfig } from '@/config/environment';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { shake } from '@/platform/shake/index.scripted';
import { getEnvironment } from '@/store/environment/selectors';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { backend } from '@/testing/backend';
import { press, renderAuthScreens, settle, type } from '@/testing/renderAuthScreens';
import { setupApp } from '@/testing/setupApp';

beforeEach(async () => {
  await setupApp();
  alert.shown.length = 0;
});
// Puts back the `ALLOW_ENVIRONMENT_SHAKE` value that the second test replaces, which would
// otherwise stay true for later tests.
afterEach(() => jest.restoreAllMocks());

test('a refused reset keeps the form, and an accepted one is confirmed', async () => {
  // With `times: 1` only the first submit gets the 500, so the second press reaches the normal
  // answer.
  await backend.override('POST', '/reset-password/create', { status: 500, times: 1 });
  await renderAuthScreens({ screen: Screens.PASSWORD_RESET });
  shake.simulate();
  expect(alert.shown).toEqual([]);

  type('FORM_EMAIL', 'robin@velk.example');
  await press('SUBMIT_BUTTON');
  expect(alert.shown).toHaveLength(1);
  await press('SUBMIT_BUTTON');
  expect(screen.getByText('CHECK YOUR INBOX')).toBeTruthy();
  const requests = (await backend.requests()).filter(({ path }) => path.includes('reset-password'));
  // Index 0 is the refused request. The address was typed once, so finding it in the second body
  // shows that the form kept it.
  expect(requests[1]?.body).toEqual({ provider: 'id', id: 'robin@velk.example' });
});

test('a shake switches the environment in a development build, on this screen only', async () => {
  jest.replaceProperty(environmentConfig, 'ALLOW_ENVIRONMENT_SHAKE', true);
  await renderAuthScreens({ screen: Screens.PASSWORD_RESET });
  shake.simulate();
  await act(async () => alert.press('staging'));
  await settle();
  expect(getEnvironment()).toBe('staging');
  // The switch dispatches `logoutSucceed` before it changes the backend, so no log-out may be left
  // pending.
  expect(SessionSelectors.get().isLoggingOut).toBe(false);

  await press('NAVIGATE_TO_SIGN_IN_SCREEN');
  expect(navigation.top()?.name).toBe(Screens.LOGIN);
  shake.simulate();
  expect(alert.shown).toEqual([]);
});
