import { Provider } from 'react-redux';
import { wire } from '@/app/wiring';
import { AppScreenState, Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { getStore } from '@/store';
import { openLink } from './openLink';
import { buildRootLayout } from './rootLayout';

wire();

registerScreens(Provider, getStore());

const INSIDE = Screens.WEB_BROWSER;
const page = 'https://velk.example/offer';

test.each([
  ['   ', false, undefined, 0],
  ['mailto:help@velk.example', true, undefined, 0],
  [' http://velk.example', true, undefined, 0],
  [page, true, INSIDE, 0],
  ['javascript:alert(1)', false, undefined, 1],
  ['file:///data/secrets', false, undefined, 1],
])('%p is taken: %p', async (link, isTaken, modal, alerts) => {
  navigation.reset();
  links.opened.length = 0;
  alert.shown.length = 0;
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));

  expect(await openLink('home', { link })).toBe(isTaken);
  expect(navigation.tree().modals[0]?.children[0]?.name).toBe(modal);
  expect(links.opened).toEqual(isTaken && !modal ? [link.trim()] : []);
  expect(alert.shown).toHaveLength(alerts);
});

test('the title of the page says where it is, not what its address carries', async () => {
  navigation.reset();
  await openLink('home', { link: `${page}?token=secret#top` });
  const options = navigation.tree().modals[0]?.children[0]?.options;
  expect(options?.topBar?.title?.text).toBe(page.toUpperCase());
});
