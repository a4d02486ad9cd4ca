/*
 * Checks where `openLink` sends a link, using scripted versions of the alert, links and navigation
 * modules that record what happened.
 */
import { Provider } from 'react-redux';
import { AppScreenState, Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { getStore } from '@/store';
import { setupServices } from '@/testing/setupServices';
import { openLink } from './openLink';
import { buildRootLayout } from './rootLayout';

beforeAll(setupServices);

registerScreens(Provider, getStore());

const IN_APP = Screens.WEB_BROWSER;
const page = 'https://velk.example/offer';

// The columns are the link, the expected result, the screen expected in a modal and the number of
// alerts. Blank input fails without an alert, and the plain `http` row expects the external route
// that `openLink` takes on Android.
test.each([
  ['   ', false, undefined, 0],
  ['mailto:help@velk.example', true, undefined, 0],
  [' http://velk.example', true, undefined, 0],
  [page, true, IN_APP, 0],
  ['javascript:alert(1)', false, undefined, 1],
  ['file:///data/secrets', false, undefined, 1],
])('%p is opened: %p', async (link, isOpened, modal, alerts) => {
  // The recorders are shared between rows, so they are emptied before each one.
  navigation.reset();
  links.opened.length = 0;
  alert.shown.length = 0;
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));

  expect(await openLink('home', { link })).toBe(isOpened);
  expect(navigation.tree().modals[0]?.children[0]?.name).toBe(modal);
  // A link goes either to the browser modal or to another app, never both, and arrives there
  // trimmed.
  expect(links.opened).toEqual(isOpened && !modal ? [link.trim()] : []);
  expect(alert.shown).toHaveLength(alerts);
});

test('the browser title omits the query string and fragment', async () => {
  navigation.reset();
  await openLink('home', { link: `${page}?token=secret#top` });
  const options = navigation.tree().modals[0]?.children[0]?.options;
  expect(options?.topBar?.title?.text).toBe(page.toUpperCase());
});
