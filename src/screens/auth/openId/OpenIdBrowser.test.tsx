import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AuthenticationProvider } from '@/config/realm';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { back } from '@/platform/back/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { SupportedFeatures } from '@/services/features';
import { backend } from '@/testing/backend';
import { renderAuthScreens, settle } from '@/testing/renderAuthScreens';
import { setupApp } from '@/testing/setupApp';

const LINK = 'https://id.example/authorise';
const provider: AuthenticationProvider = {
  name: 'OPENID_CONNECT',
  order: 0,
  fields: [],
  openIdClientName: 'Acme',
};

describe.each([Screens.NEW_LOGIN_OPEN_ID, Screens.LOGIN_OPEN_ID])('%s', name => {
  // Without `link` the screen has to fetch the authorisation link itself, which the last test
  // relies on.
  const open = (link?: string) =>
    renderAuthScreens({
      screen: name,
      passProps: { link, provider },
    });

  beforeEach(async () => {
    await setupApp();
    alert.shown.length = 0;
  });

  test('takes each code once and one at a time, and none from the first page or a loading one', async () => {
    SupportedFeatures.config.enableAccountLinking = false;
    await open(LINK);
    // The web view is found by its link, which serves as its test ID. By default the event
    // describes a finished page that is not the first; `state` overrides that.
    const visit = (code: string, state?: object) =>
      fireEvent(screen.getByTestId(LINK), 'navigationStateChange', {
        url: `https://app.example/?code=${code}`,
        canGoBack: true,
        loading: false,
        ...state,
      });
    visit('first-page', { canGoBack: false });
    visit('loading', { loading: true });
    visit('taken');
    // Arrives while "taken" is still being exchanged, so it is dropped, not queued: it is absent
    // from the requests below.
    visit('late');
    await settle();
    // Nothing is in progress after `settle`, so this one is ignored only because the code equals
    // the last one used. The next code differs and goes through.
    visit('taken');
    visit('second attempt');
    await settle();
    const exchanges = await backend.requestsTo('/Acme/token');
    expect(exchanges).toMatchObject([
      { body: { authorisationCode: 'taken' } },
      { body: { authorisationCode: 'second attempt' } },
    ]);
  });

  test('the hardware back button goes back in the pages, and has its usual effect on the first', async () => {
    await open(LINK);
    for (const canGoBack of [true, false]) {
      const page = { url: LINK, loading: false, canGoBack };
      fireEvent(screen.getByTestId(LINK), 'navigationStateChange', page);
      // The handler returns true when it went back in the page. On the first page it returns
      // false, which leaves the press to its usual effect.
      expect(back.press()).toBe(canGoBack);
    }
  });

  test('shows an alert when it gets no link, and can still be left', async () => {
    await open();
    expect(alert.shown).toHaveLength(1);
    // No page has loaded, so there is no page history to go back in and the button closes the
    // screen straight away.
    await act(async () => navigation.pressButton(navigation.top()?.id ?? '', 'back'));
    expect(navigation.tree().modals).toEqual([]);
  });
});
