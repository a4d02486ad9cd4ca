import '@/testing/measuredLists';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { isRootKept } from '@/components/hooks/useKeepRoot';
import { CATALOGUE_ABSENCE } from '@/components/hooks/useOnReturn';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { coreNavigate } from '@/navigation';
import { appState } from '@/platform/appState/index.scripted';
import { consentSdk } from '@/platform/consentSdk/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import type { ScreenComponent } from '@/platform/navigation/types';
import { Live } from '@/screens/browse';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { Analytics } from '@/services/analytics';
import { ConsentManager } from '@/services/consent';
import { ApiDependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { update as setOffline } from '@/store/connectionState/slice';
import { backend } from '@/testing/backend';
import { overrideRealm } from '@/testing/overrideRealm';
import { waitForRequests } from '@/testing/requests';
import { setupApp } from '@/testing/setupApp';
import { EmbeddedWebPage, Events, NewsItem, Search, WebBrowser } from '.';
import { getHeading } from './Events/Events';
import { prepareBody } from './NewsItem';

const track = jest.spyOn(Analytics, 'track');
// The buttons' colour animations would re-render outside `act`.
jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);

beforeEach(async () => {
  await setupApp();
  track.mockClear();
});
afterEach(() => jest.useRealTimers());

async function open(component: ScreenComponent, props: object = {}) {
  const Screen = withProviders(component, Provider, getStore());
  render(<Screen componentId="screen" {...props} />);
  await act(waitForRequests);
}

const find = (text: string | RegExp) => screen.findByText(text);
const pressRetry = async () => fireEvent.press(await find(/^retry$/i));

async function returnAfterAbsence() {
  await act(async () => appState.change('background'));
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + CATALOGUE_ABSENCE);
  await act(async () => appState.change('active'));
  clock.mockRestore();
  await act(waitForRequests);
}

test.each([
  ['popular rows', Search, '/popular', {}],
  ['live events', Live, '/event/live', { rpp: '30' }],
  ['upcoming events', Events, '/event/upcoming', { rpp: '30' }],
])('%s are requested again after a long absence', async (_, Screen, path, query) => {
  const events = Array.from({ length: 30 }, (_, id) => ({ id, type: 'LIVE' }));
  await backend.override('GET', path, { body: { events } });
  await open(Screen);
  await returnAfterAbsence();
  // As many events as before, so that the user keeps the place in the list.
  expect((await backend.requestsTo(path))[1]).toMatchObject({ query });
});

describe('search', () => {
  const INDEX = '/1/indexes/*/queries';
  const respondWith = (title: string, page = 0, nbPages = 1) =>
    backend.override('POST', INDEX, {
      body: { results: [{ hits: [{ id: page + 1, type: 'VOD', title }], page, nbPages }] },
      times: 1,
    });
  const fail = () => backend.override('POST', INDEX, { status: 400, times: 1 });
  const getField = () => screen.getByTestId(TestIDs.SEARCH_BAR_FIELD);
  // The backend records only the requests to its own API.
  let searches: jest.SpyInstance;
  beforeEach(() => {
    searches = jest.spyOn(ApiDependencyManager.searchClient, 'search');
  });
  afterEach(() => searches.mockRestore());

  test('quick typing sends one search within the partitions, and clearing it shows the popular rows', async () => {
    const partitionSearchFacets = ['team:a', 'team:b'];
    await overrideRealm({ partitionSettings: { status: 'PARTITIONED', partitionSearchFacets } });
    await respondWith('The Sea');
    await open(Search);
    for (const text of ['s', 'se', 'sea']) fireEvent.changeText(getField(), text);
    await find('The Sea');
    expect(searches.mock.calls).toEqual([
      [{ query: 'sea', facets: [], filters: 'team:a OR team:b' }],
    ]);
    expect(track.mock.calls).toEqual([['search', { keyword: 'sea' }]]);

    fireEvent.press(screen.getByTestId(TestIDs.ERASE_TEXT_BUTTON));
    await find(/popular videos/i);
    await act(waitForRequests);
    expect(await backend.requestsTo('/popular')).toHaveLength(2);
  });

  test('popular rows that have failed can be retried', async () => {
    await backend.override('GET', '/popular', { status: 500, times: 1 });
    await open(Search);
    fireEvent.press(await find(/retry/i));
    await find(/popular videos/i);
  });

  test('after a long absence, the results stay and show which events are over', async () => {
    const respondWithEvent = (live: boolean) => {
      const hits = [{ id: 1, title: 'Sea race', type: 'LIVE', live }];
      return backend.override('POST', INDEX, { body: { results: [{ hits }] }, times: 1 });
    };
    await respondWithEvent(true);
    await respondWithEvent(false);
    await open(Search, { initialQuery: 'sea' });
    await screen.findByRole('button', { name: /Sea race, Live/ });
    await returnAfterAbsence();
    await screen.findByLabelText('Sea race');
  });

  test('a search keeps the root while it is in view and not empty', async () => {
    registerScreens(Provider, getStore());
    const component = { id: 'screen', name: Screens.SEARCH };
    await navigation.setRoot({ stack: { children: [{ component }] } });
    await open(Search);
    const enter = (text: string) => fireEvent.changeText(getField(), text);
    const steps = [
      () => enter('sea'),
      () => navigation.push('screen', { component: { name: Screens.PLAYLIST } }),
      () => navigation.pop('screen'),
      () => enter(''),
    ];
    const results: boolean[] = [];
    for (const step of steps) {
      await act(async () => void (await step()));
      results.push(isRootKept());
    }
    expect(results).toEqual([true, false, true, false]);
  });

  test('a failed search replaces the previous results, and a failed next page keeps them', async () => {
    await respondWith('Old result');
    await fail();
    await respondWith('First page', 0, 2);
    await fail();
    await respondWith('Second page', 1, 2);
    await open(Search, { initialQuery: 'old' });
    await find('Old result');

    fireEvent.changeText(getField(), 'new');
    await find('CONNECTION ERROR');
    expect(screen.queryByText('Old result')).toBeNull();

    await pressRetry();
    await find('First page');
    await find(/something went wrong/);
    expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();

    await pressRetry();
    await find('Second page');
    expect(screen.getByText('First page')).toBeOnTheScreen();
    expect(searches.mock.calls.slice(3)).toEqual(
      Array(2).fill([{ query: 'new', facets: [], filters: '', page: 1 }]),
    );
  });

  test('a failed search keeps its message until the user retries', async () => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    searches.mockRejectedValue(new Error('Unreachable'));
    await open(Search, { initialQuery: 'sea' });
    for (const delay of [300, 30_000]) await act(async () => jest.advanceTimersByTime(delay));
    expect(screen.getByText('CONNECTION ERROR')).toBeOnTheScreen();
    expect(searches).toHaveBeenCalledTimes(1);
  });

  test('typing is refused offline, and the search is repeated when the connection returns', async () => {
    await respondWith('Before');
    await respondWith('After');
    await open(Search, { initialQuery: 'sea' });
    await find('Before');
    act(() => void getStore().dispatch(setOffline(true)));
    fireEvent.changeText(getField(), 'seal');
    expect(getField()).toHaveDisplayValue('sea');

    act(() => void getStore().dispatch(setOffline(false)));
    await find('After');
    expect(track).toHaveBeenCalledTimes(1);
  });
});

describe('events', () => {
  test.each([
    [[23], [undefined]],
    [
      [23, 24, 27, 28, 30],
      [undefined, 'liveThisWeek', undefined, 'later', undefined],
    ],
    [
      [28, 29],
      [undefined, 'later'],
    ],
  ])('on Wednesday the 23rd, events on the days %j have the headings %j', (days, headings) => {
    jest.useFakeTimers({ now: new Date(2026, 11, 23) });
    const events = days.map(day => ({
      id: day,
      type: 'LIVE' as const,
      startDate: new Date(2026, 11, day, 20).getTime(),
    }));
    expect(events.map((_, index) => getHeading(events, index))).toEqual(headings);
  });

  test('a failed next page can be retried, and only an event with bouts unfolds', async () => {
    const event = (id: number, subEvents: object[] = []) => ({
      id,
      type: 'LIVE',
      title: `Night ${id}`,
      subEvents,
    });
    for (const response of [
      { body: { events: [event(1), event(2)], page: 1, totalPages: 2 } },
      { status: 500 },
      { body: { events: [event(3, [{ id: 9, title: 'Venn v Strand' }])], page: 2, totalPages: 2 } },
    ]) {
      await backend.override('GET', '/event/upcoming', { ...response, times: 1 });
    }
    await open(Events);
    await pressRetry();
    fireEvent.press(await find('View Details'));
    await find('VENN V STRAND');
    expect(screen.getAllByText(/^NIGHT/)).toHaveLength(3);

    const first = { p: '1', rpp: '25', displayGeoblockedLive: 'true' };
    const next = { ...first, p: '2', bucketId: 'upcomingEvents' };
    const requests = await backend.requestsTo('/event/upcoming');
    expect(requests.map(({ query }) => query)).toEqual([first, next, next]);
  });
});

describe('news', () => {
  test.each([
    ['one<BR >two<br>three', 'one\r\n\ntwo\r\n\nthree'],
    ['one<br/>two<br />three', 'one\r\n\ntwo\r\n\nthree'],
    ['**![photo]** and **![map]**', '[photo] and [map]'],
  ])('the body %j is rendered as %j', (body, prepared) => {
    expect(prepareBody(body)).toBe(prepared);
  });

  test('a failed article offers a retry instead of showing the previous one', async () => {
    await open(NewsItem, { feedName: 'news', itemId: 3001 });
    await find(/Ilse Maren/);
    screen.unmount();

    await backend.override('GET', '/news/news/3002', { status: 500, times: 1 });
    await open(NewsItem, { feedName: 'news', itemId: 3002 });
    expect(screen.queryByText(/HARBOUR DERBY/)).toBeNull();
    await pressRetry();
    await find(/eleventh morning/);
  });

  test('two articles that load at the same time both appear', async () => {
    const Screen = withProviders(NewsItem, Provider, getStore());
    const article = (itemId: number) => (
      <Screen key={itemId} componentId={`${itemId}`} feedName="news" itemId={itemId} />
    );
    render(<View>{[3001, 3002].map(article)}</View>);
    await find(/Ilse Maren/);
    await find(/eleventh morning/);
  });

  test('ids cannot lead the request to another endpoint', async () => {
    await open(NewsItem, { feedName: '..', itemId: '../popular' });
    expect((await backend.requests()).map(({ path }) => path)).toEqual([
      expect.stringMatching(/\/news\/[^/]+\/[^/]+$/),
    ]);
  });
});

describe('web pages', () => {
  test('a link that is not a web URL is not loaded', async () => {
    await open(EmbeddedWebPage, { link: 'javascript:run()' });
    await find(/address is invalid/i);
  });

  test('a page that does not load reports a connection error', async () => {
    const link = 'https://velk.example/';
    await open(EmbeddedWebPage, { link });
    const { errorView } = screen.getByTestId(link).props;
    await open(() => errorView);
    await find(/^connection error$/i);
  });

  test('the opener of the browser can follow its navigation and close it', async () => {
    const link = 'https://velk.example/';
    const onNavigationStateChange = jest.fn((_state, close) => close());
    registerScreens(Provider, getStore());
    await navigation.setRoot({ component: { name: Screens.SPLASH } });
    await coreNavigate({
      componentId: '',
      screen: Screens.WEB_BROWSER,
      type: 'modal',
      passProps: { link, onNavigationStateChange },
    });
    await open(WebBrowser, { ...navigation.top()?.props, componentId: navigation.top()?.id });

    const state = { url: `${link}done`, loading: false, canGoBack: true };
    fireEvent(screen.getByTestId(link), 'navigationStateChange', state);
    expect(onNavigationStateChange).toHaveBeenCalledWith(state, expect.any(Function));
    await waitFor(() => expect(navigation.top()?.name).toBe(Screens.SPLASH));
  });

  test('the browser waits for the consent script, and loads the page without a failed or late one', async () => {
    const link = 'https://velk.example/';
    const ANDROID = {
      oneTrustSourceURL: 'a',
      oneTrustDomainId: 'b',
      oneTrustAnalyticsConsentId: 'c',
    };
    await overrideRealm({ appSettings: { ANDROID } });
    SupportedFeatures.config.enableOneTrust = true;
    await ConsentManager.init(Promise.resolve());
    const getScript = jest.spyOn(consentSdk, 'getWebViewScript');
    const getInjected = async () =>
      (await screen.findByTestId(link)).props.injectedJavaScriptBeforeContentLoaded;

    let respond = (_script: string) => {};
    getScript.mockReturnValueOnce(
      new Promise(resolve => {
        respond = resolve;
      }),
    );
    await open(WebBrowser, { link });
    expect(screen.queryByTestId(link)).toBeNull();
    respond('var OTExternalConsent = 1;');
    expect(await getInjected()).toBe('\nwindow.OTExternalConsent = 1;');
    screen.unmount();

    getScript.mockRejectedValueOnce(new Error('Not ready'));
    await open(WebBrowser, { link });
    expect(await getInjected()).toBe('');
    screen.unmount();

    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    getScript.mockReturnValueOnce(new Promise(() => {}));
    await open(WebBrowser, { link });
    act(() => jest.advanceTimersByTime(4999));
    expect(screen.queryByTestId(link)).toBeNull();
    act(() => jest.advanceTimersByTime(1));
    expect(await getInjected()).toBe('');
  });
});
