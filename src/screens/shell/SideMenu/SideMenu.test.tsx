/*
 * Tests the side menu against a scripted navigation: which entries it lists, where each one leads,
 * when links get the chat token and how the drawer copes with bad data. The app is set up once,
 * and the root layout is built anew before each test. Nothing here resets the store between tests,
 * so what one test dispatches can still be there in the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type MenuItem, MenuItemType, MenuLayoutType } from '@/api/menu';
import { AppScreenState, Screens } from '@/config/screens';
import { settings } from '@/config/settings';
import { buildRootLayout, NavigationState, SIDE_MENU_ID, toggleSideMenu } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { generateXeoTokenSuccess } from '@/store/xeo/slice';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupApp } from '@/testing/setupApp';
import { SideMenu } from '.';
import { action, withChatToken } from './actions';
import { getMenuItems } from './menuItems';

const { LINK_IN_CONTAINER, SECTION, VIEW } = MenuItemType;

// The screens are registered before the first root is set, because the layout refers to them by
// name.
beforeAll(async () => {
  await setupApp();
  registerScreens(Provider, getStore());
});

beforeEach(async () => {
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  // The id belongs to the layout just built, so it can be read only after setRoot has resolved.
  NavigationState.menuComponentId = String(navigation.top()?.id);
});

test('account entries are hidden from guests, and untitled entries from all users', () => {
  const realmItems = ['Account', 'WATCHLISTS', 'History', ''].map(
    (title): MenuItem => ({ title, type: VIEW, data: { view: title } }),
  );
  const titles = (isGuest: boolean, enableLabs: boolean) =>
    getMenuItems(realmItems, { isGuest, enableLabs }).map(({ title }) => title);

  // Guests lose 'Account' and 'WATCHLISTS', and the entry with the empty title is gone from both
  // lists. 'Admin' is not among the realm's items and appears in the second call, which has
  // enableLabs on.
  expect(titles(true, false)).toEqual(['History']);
  expect(titles(false, true)).toEqual(['Account', 'WATCHLISTS', 'History', 'Admin']);
});

// An unknown view and a section without data both lead to the home screen. A view entry whose data
// is of the section type is treated as that section.
test.each<[MenuItem['type'], MenuItem['data'], string, object]>([
  [VIEW, { view: 'Quell Library' }, Screens.BROWSE, {}],
  [VIEW, { view: 'Live stat_events' }, Screens.LIVE_STAT_EVENTS, {}],
  [VIEW, { view: 'No such view' }, Screens.HOME, {}],
  [VIEW, { type: SECTION, section: 'news' }, Screens.NEWS, {}],
  [SECTION, {}, Screens.HOME, {}],
  [LINK_IN_CONTAINER, { outboundLink: 'a' }, Screens.EMBEDDED_WEB_PAGE, { link: 'a' }],
])('an entry of type %s with %p leads to %s', async (type, data, name, props) => {
  action({ title: 'Entry', type, data });
  // The empty act lets pending promises settle before the top screen is read.
  await act(async () => {});
  expect(navigation.top()).toMatchObject({ name, props });
});

test('the chat token is added only to links of the chat hosts', () => {
  const { hostname } = new URL(settings.companionChat.url);
  getStore().dispatch(generateXeoTokenSuccess({ xeoToken: 'token' }));

  // An old jwt value is replaced, not doubled, and the other parameters stay.
  expect(withChatToken(`https://${hostname}/room?jwt=old&a=1`)).toBe(
    `https://${hostname}/room?jwt=token&a=1`,
  );
  expect(withChatToken('https://eu.fenwick-caldra-rooms.example/')).toContain('jwt=token');
  // These come back unchanged: links over http, links with the chat host's name only in the path,
  // hosts that merely begin or end with that name, and a bare host name, which is not a full URL.
  for (const link of [
    `http://${hostname}/`,
    `https://elsewhere.example/${hostname}`,
    'https://elsewhere.example/fenwick-caldra',
    'http://fenwick-caldra.example/',
    `https://${hostname}.example/`,
    `https://not${hostname}/`,
    hostname,
  ]) {
    expect(withChatToken(link)).toBe(link);
  }
});

test('the eleventh tap on the version since the menu opened unlocks the hidden options', async () => {
  const Menu = withProviders(SideMenu, Provider, getStore());
  render(<Menu componentId={SIDE_MENU_ID} />);
  // Closing first makes the footer mount again, which starts the count from zero.
  const open = async () => {
    await act(async () => toggleSideMenu(false));
    await act(async () => toggleSideMenu(true));
    await act(waitForRequests);
  };
  // Taps the text that starts with "4.", which is the version, and returns the flag as it stands
  // after the last tap.
  const tap = (times: number) => {
    for (let tapped = 0; tapped < times; tapped++) fireEvent.press(screen.getByText(/^4\./));
    return getStore().getState().lab.enableLabs;
  };

  await open();
  expect(tap(10)).toBe(false);
  await open();
  // Twenty taps have been made by now, but only ten since the menu was last opened, so one more is
  // needed.
  expect(tap(10)).toBe(false);
  expect(tap(1)).toBe(true);
  // getByText throws when nothing matches, so the call is itself the check.
  screen.getByText('ADMIN');
});

test('a sign-in from the menu drops the action that waited for an earlier one', async () => {
  // Stands for an action left over from an earlier sign-in, which the press on the login button
  // must clear.
  NavigationState.setAppStartCb(() => {});
  await renderInApp(<SideMenu componentId={SIDE_MENU_ID} />);
  fireEvent.press(screen.getByTestId('LOGIN_BUTTON'));
  expect(NavigationState.getAppStartCb()).toBeUndefined();
});

describe('malformed menu data', () => {
  const entry = (title: unknown) => ({ title, type: VIEW, data: { view: 'History' } });

  // Puts the given items into the menu state as they are. The JSON round trip yields an untyped
  // value, so malformed data gets past the type checker. console.error is silenced because React
  // reports render errors there, and mockClear forgets the recorded calls but keeps the silence.
  async function renderMenu(items: unknown) {
    const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
    const menus = JSON.parse(JSON.stringify([{ layout: MenuLayoutType.TOP_LEFT, items }]));
    await renderInApp(<SideMenu componentId={SIDE_MENU_ID} />, {
      state: { menu: { menus, isFetching: false, error: false } },
    });
    await act(async () => {});
    consoleError.mockClear();
  }

  test('a bad entry is left out and its neighbours stay', async () => {
    // The three entries in the middle have a numeric title, are null or lack data.
    await renderMenu([entry('First'), entry(7), null, { title: 'No data' }, entry('Last')]);
    // The last pattern matches the footer's session button, which must survive the bad entries as
    // well.
    for (const name of ['FIRST', 'LAST', /LOG|SIGN/]) screen.getByRole('button', { name });
    expect(screen.queryByText(/^(7|NO DATA)$/)).toBeNull();
  });

  test('a drawer that cannot render offers Retry', async () => {
    // Here the items are not a list at all, so no single entry can be left out and the drawer as a
    // whole shows the fallback.
    await renderMenu(7);
    screen.getByRole('button', { name: 'Retry' });
  });
});
