/*
 * Drives the account screens end to end against a scripted backend, navigation, alert, back button
 * and storage, and checks what the user sees and what is sent. A test calls `setup` first and
 * `open` second, because `open` navigates from whatever screen is on top. After an action,
 * `settle` waits for the requests, and only then are the screen, the store or `getBodies` read.
 * Feature flags, alerts, tracked events and timers are shared by the whole module, so `afterEach`
 * puts them back. A few tables call pure helpers directly and need no setup.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AuthenticationManager, auth, getSessionUser } from '@/auth';
import type { RealmDocument } from '@/config/realm';
import { AppScreenState, Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import {
  buildRootLayout,
  coreNavigate,
  type NavigateOptions,
  type ScreenTarget,
} from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { back } from '@/platform/back/index.scripted';
import { downloadEngine } from '@/platform/downloadEngine';
import { navigation } from '@/platform/navigation/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { areas } from '@/screens/areas';
import { registerScreens } from '@/screens/registerScreens';
import { screenComponents } from '@/screens/registry';
import { withProviders } from '@/screens/withProviders';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { DownloadActions } from '@/store/download/actions';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { DownloadStates } from '@/store/download/types';
import { PartitionsActions } from '@/store/partitions/actions';
import { backend } from '@/testing/backend';
import { overrideRealm } from '@/testing/overrideRealm';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { formatLanguageName, formatLanguagesList, getLanguageName } from './LanguagesPage';
import { NO_CHANGES, toggleOption } from './Partitions/changes';
import { EMPTY_CODE, enterText } from './PinLogin/CodeInput';
import { getProfileRows } from './Profile';

/**
 * A copy taken while the module loads, before a test or `setup` can change a flag. A mere
 * reference would change along with the config and leave nothing to restore.
 */
const defaultFeatures = { ...SupportedFeatures.config };
/**
 * The spy still calls the real `track`; it only records the calls.
 */
const track = jest.spyOn(Analytics, 'track');
// The buttons' colour animations would re-render outside `act`.
jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);
/**
 * The deletion test expects exactly this id to reach `removeDownload`.
 */
const DOWNLOAD = {
  id: '1001',
  title: '',
  description: '',
  thumbnailUrl: '',
  duration: 0,
  progress: 1,
  downloadState: DownloadStates.DOWNLOADED,
};
/**
 * Each inner array is the argument list of one `test.each` run, and its value goes into the
 * realm's Android settings.
 */
const generations = [['ENABLED'], ['DISABLED']] as const;

// Runs after failed tests too, so a test that stops halfway leaves no fake timers or changed flags
// to the next one.
afterEach(() => {
  jest.useRealTimers();
  // Writes the old values into the same config object, because other modules hold a reference to
  // it.
  Object.assign(SupportedFeatures.config, defaultFeatures);
  alert.shown.length = 0;
  // Forgets the calls but keeps the spy, which is installed only once.
  track.mockClear();
});

/**
 * Signs in, then changes the realm, then syncs the tokens again so that the sync runs under the
 * changed realm. Setting the root comes last and gives `open` a screen to start from. Without an
 * argument the realm is overridden with nothing.
 */
async function setup(realm: Partial<RealmDocument> = {}) {
  const app = await setupSignedInApp();
  await overrideRealm(realm);
  await auth().syncTokens((await AuthenticationManager.getState()).tokens);
  await areas.account.load();
  registerScreens(Provider, getStore());
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  return app;
}

/** Opens a screen over the home tab, and renders it. */
async function open(target: ScreenTarget, type?: NavigateOptions['type']) {
  // The id is read before navigating, while the top is still the screen to start from.
  await coreNavigate({ ...target, componentId: String(navigation.top()?.id), type });
  // An overlay is not looked for in the stack but taken as the newest entry of the overlay list.
  // Modals and pushed screens both come from `top()`.
  const node = type === 'overlay' ? navigation.tree().overlays.at(-1) : navigation.top();
  // The scripted navigation only records what was opened, so the component is looked up by name
  // and rendered here, with the props that the navigation received.
  const component = screenComponents[target.screen];
  if (!node || !component) throw new Error(`${target.screen} did not open`);
  const Screen = withProviders(component, Provider, getStore());
  render(<Screen {...node.props} componentId={node.id} />);
  await settle();
}

/**
 * Timeouts and the clock stand still, while the four listed functions stay real so that `settle`
 * can still finish. Leaving out `requestAnimationFrame` also keeps the mock above in place, which
 * fake timers would otherwise replace.
 */
const freezeTimers = () =>
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'requestAnimationFrame'],
  });
/**
 * Waiting inside `act` applies the state updates that the responses cause before the next
 * expectation runs.
 */
const settle = () => act(waitForRequests);
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * The event carries no value, so the new position has to come from the control and not from the
 * test.
 */
const flip = (testID: string) => fireEvent(screen.getByTestId(testID), 'valueChange');
const getOverlays = () => navigation.tree().overlays.map(({ name }) => name);
/**
 * Gives the bodies in the order of the requests, including those that were answered with an error.
 */
const getBodies = async (method: string, path: string) =>
  (await backend.requests())
    .filter(request => request.method === method && request.path === path)
    .map(({ body }) => body);

// The unary plus turns the flag into the expected number of rows: `true` gives 1 and `false` gives
// 0.
test.each([true, false])('TV sign-in follows the realm setting: %p', async pinLoginEnabled => {
  await setup({ pinLoginEnabled });
  await open({ screen: Screens.ACCOUNT });
  expect(screen.queryAllByTestId(TestIDs.NAVIGATE_TO_PIN_LOGIN)).toHaveLength(+pinLoginEnabled);
});

describe('profile', () => {
  test('a failed fetch can be retried', async () => {
    await setup();
    // Set before the screen opens, because opening it starts the fetch. `times: 1` lets the retry
    // reach the normal answer.
    await backend.override('GET', '/user/profile', { status: 500, times: 1 });
    await open({ screen: Screens.PROFILE });
    // A loaded profile always has an e-mail row, if only with a dash, so its absence shows that no
    // rows were drawn.
    expect(screen.queryByTestId(TestIDs.EMAIL_READ_ONLY_FIELD)).toBeNull();

    fireEvent.press(screen.getByRole('button', { name: /retry/i }));
    await settle();
    expect(screen.getByText('Robin Vale')).toBeOnTheScreen();
  });

  // An empty first name falls through to the nested 'Al'. A top-level 'Vale' wins over the nested
  // 'Other', and the id '7' stands in for the missing address. An empty profile keeps just the
  // dash.
  test.each([
    [{ firstName: '', name: { firstName: 'Al' }, contactEmail: 'a@b.c', id: '7' }, ['Al', 'a@b.c']],
    [{ lastName: 'Vale', name: { lastName: 'Other' }, id: '7' }, ['Vale', '7']],
    [{}, ['-']],
  ])('%j shows %j', (profile, values) => {
    expect(getProfileRows(profile).map(({ value }) => value)).toEqual(values);
  });
});

describe('preferences', () => {
  test('only what has changed is saved, and a failed change again with the next one', async () => {
    const app = await setup({ hideSpoilers: 'ENABLED' });
    SupportedFeatures.config.showMeasurementUnitPreferences = true;
    await open({ screen: Screens.PREFERENCES });

    await backend.override('PUT', '/user/preferences', { status: 500, times: 1 });
    flip('HIDE_SPOILER_BUTTON_SWITCH');
    await settle();
    expect(alert.shown).toMatchObject([{ title: 'Something went wrong please try again' }]);
    // The switch keeps the user's choice although the store still has the saved value. That
    // difference is what the next save sends again.
    expect(screen.getByLabelText('Hide Spoilers')).toHaveProp('on', true);
    expect(app.state.account.userPreferences.data.hideSpoilers).toBe(false);

    fireEvent.press(screen.getByRole('radio', { name: 'Metric', checked: false }));
    await settle();
    flip('USE_MOBILE_DATA_BUTTON_SWITCH');
    await settle();
    // The failed change goes out a second time together with the unit. Once both are saved, the
    // third request holds only the mobile data setting.
    expect(await getBodies('PUT', '/user/preferences')).toEqual([
      { hideSpoilers: true },
      { hideSpoilers: true, preferredMeasurementUnit: 'metric' },
      { videoMobileData: true },
    ]);
  });

  test('a slow save does not undo a later change', async () => {
    const app = await setup({ hideSpoilers: 'ENABLED' });
    await open({ screen: Screens.PREFERENCES });
    // Only the first save is slow, so the two later flips happen while it is still under way with
    // `hideSpoilers: true`.
    await backend.override('PUT', '/user/preferences', { delayMs: 200, times: 1 });
    flip('HIDE_SPOILER_BUTTON_SWITCH');
    flip('USE_MOBILE_DATA_BUTTON_SWITCH');
    flip('HIDE_SPOILER_BUTTON_SWITCH');
    await settle();
    const saved = { hideSpoilers: false, videoMobileData: true };
    expect(app.state.account.userPreferences.data).toMatchObject(saved);
    // Spoilers end where they started, yet `false` must be sent, because the first request has
    // already told the server `true`.
    expect((await getBodies('PUT', '/user/preferences')).at(-1)).toEqual(saved);
  });

  test('the selection screen reports a new choice once', async () => {
    await setup();
    const onSelect = jest.fn();
    const options = ['HIGH', 'LOW'].map(id => ({ id, label: id }));
    await open({ screen: Screens.PREFERENCES_SELECTION, passProps: { options, onSelect } });

    // The press gives 'LOW' the test id of the selected option, so the second press hits the same
    // row and must not be reported.
    fireEvent.press(screen.getByText('LOW'));
    fireEvent.press(screen.getByTestId(TestIDs.SELECTED_OPTION));
    expect(onSelect.mock.calls).toEqual([['LOW']]);
  });

  // The second 'de_DE' is a duplicate and 'xx_XX' has no English name, so two of the four entries
  // remain, in their first order. The realm's own key 'ar_XX' is kept although the name is looked
  // up through a translated key.
  test('the language list drops repeated and unknown languages', () => {
    const languages = ['de_DE', 'xx_XX', 'ar_XX', 'de_DE'].map(key => ({
      language: key.slice(0, 2),
      region: key.slice(3),
    }));
    expect(formatLanguagesList(languages)).toMatchObject([
      { secondaryKey: 'de_DE' },
      { secondaryKey: 'ar_XX', englishName: 'Arabic' },
    ]);
    expect(getLanguageName('xx_XX')).toBe('xx_XX');
  });

  // In 'English (UK)' the bracket is at index 8, so the cut at 7 drops the space too. In '(old)
  // name' it is at index 0, where cutting would leave no name, so the text stays whole.
  test.each([
    ['English (UK)', 'English'],
    ['norsk bokmål', 'Norsk Bokmål'],
    ['(old) name', '(old) Name'],
  ])('%p is shown as %p', (name, shown) => expect(formatLanguageName(name)).toBe(shown));
});

describe('account deletion', () => {
  test.each(generations)('runs once and can be retried (new flow %s)', async enableNewAuthflow => {
    const app = await setup({ appSettings: { ANDROID: { enableNewAuthflow } } });
    await downloadManagerChunk.load();
    // Spying again on a method that is already spied on returns the same mock, so the calls of the
    // previous run have to be cleared.
    const removeDownload = jest.spyOn(downloadEngine, 'removeDownload').mockClear();
    app.dispatch(DownloadActions.addItem(DOWNLOAD));
    await open({ screen: Screens.DELETE_ACCOUNT }, 'modal');
    press(TestIDs.NEXT_BUTTON);
    flip('CONSENT_ROW_CHECKBOX_CANCELLED_SUBSCRIPTION');
    // One of the two consents is not enough to enable the button.
    expect(screen.getByTestId(TestIDs.CONFIRM_BUTTON)).toBeDisabled();
    flip('CONSENT_ROW_CHECKBOX_ACCEPT_IRREVERSIBLE');

    // The first attempt fails: one alert, the user still signed in and no download removed. Local
    // data may go only after the server has confirmed the deletion.
    await backend.override('DELETE', '/user', { status: 500, times: 1 });
    press(TestIDs.CONFIRM_BUTTON);
    await settle();
    expect(alert.shown).toHaveLength(1);
    expect(getSessionUser()).toBeTruthy();
    expect(removeDownload.mock.calls).toEqual([]);

    // Both presses happen before the pending work can finish, so the second one meets a deletion
    // that is already running.
    await act(async () => {
      press(TestIDs.CONFIRM_BUTTON);
      press(TestIDs.CONFIRM_BUTTON);
      await waitUntil(() => !getSessionUser()?.sub);
    });
    await settle();
    // One failed request and one successful one, although the button was pressed three times.
    expect(await getBodies('DELETE', '/user')).toHaveLength(2);
    expect(removeDownload.mock.calls).toEqual([['1001']]);
    expect(navigation.tree().modals).toEqual([]);
    // The confirmation is tracked once, for the attempt that succeeded. Each consent event names
    // only the box that was just changed.
    expect(track.mock.calls.filter(([name]) => name.startsWith('account.'))).toEqual([
      ['account.delete.next'],
      ['account.delete.consent', { CANCELLED_SUBSCRIPTION: true }],
      ['account.delete.consent', { ACCEPT_IRREVERSIBLE: true }],
      ['account.delete.confirmed'],
    ]);
  });
});

test('the back button cancels a deletion only before it starts', async () => {
  await setup();
  const getModals = () => navigation.tree().modals.length;
  await open({ screen: Screens.DELETE_ACCOUNT }, 'modal');
  press(TestIDs.NEXT_BUTTON);
  for (const key of ['CANCELLED_SUBSCRIPTION', 'ACCEPT_IRREVERSIBLE']) {
    flip(`CONSENT_ROW_CHECKBOX_${key}`);
  }
  // Without `times` the error is not limited to one request.
  await backend.override('DELETE', '/user', { status: 500 });
  press(TestIDs.CONFIRM_BUTTON);
  // `void` drops the result of the press, so `act` stays synchronous and the deletion request is
  // still pending when the modal is counted.
  act(() => void back.press());
  expect(getModals()).toBe(1);
  await settle();
  // After the failure nothing is running any more, so the same button now closes the modal. The
  // asynchronous `act` gives the closing time to finish.
  await act(async () => void back.press());
  expect(getModals()).toBe(0);
  expect(track).toHaveBeenLastCalledWith('account.delete.cancelled');
});

describe('TV sign-in', () => {
  const getBox = (number: number) => screen.getByLabelText(`PIN ${number} / 6`);

  // Indexes count from 0 here, while the labels in `getBox` count from 1. A result of 6 therefore
  // lies past the last box. Two digits entered at index 1 fill indexes 1 and 2, and a full code
  // fills all six boxes wherever it is pasted, without its spaces and dash.
  test.each([
    [2, '7', ',,7,,,', 3],
    [5, '', ',,,,,', 6],
    [1, '12', ',1,2,,,', 3],
    [3, ' 123-456\n', '1,2,3,4,5,6', 6],
  ])('box %i receives %p', (index, text, boxes, next) => {
    expect(enterText(EMPTY_CODE, index, text)).toEqual({ code: boxes.split(','), next });
  });

  test('a refused code empties the boxes and is announced', async () => {
    await setup();
    await open({ screen: Screens.PIN_LOGIN });
    // Filling the last box sends the code even though boxes 2 to 5 are empty, so '1' and '6'
    // arrive as '16'.
    fireEvent.changeText(getBox(1), '1');
    fireEvent.changeText(getBox(6), '6');
    await settle();

    expect(await getBodies('POST', '/token/alt/pin/redeem')).toEqual([{ pin: '16' }]);
    expect(getBox(1)).toHaveDisplayValue('');
    expect(screen.getByRole('alert')).toHaveTextContent('The code is incorrect');
  });

  // There is no body to read a reason from, so the status alone decides between a wrong code and a
  // general error.
  test.each([
    [400, 'The code is incorrect'],
    [500, 'Sorry, something went wrong.'],
  ])('an empty response with the status %i says "%s"', async (status, message) => {
    await setup();
    await backend.override('POST', '/token/alt/pin/redeem', { status });
    await open({ screen: Screens.PIN_LOGIN });
    fireEvent.changeText(getBox(1), '123456');
    await settle();
    expect(screen.getByRole('alert')).toHaveTextContent(message);
  });

  test.each([
    ['returns to the root', false, Screens.HOME],
    ['stays put once the user has left', true, Screens.PIN_LOGIN],
  ])('two seconds after a success, the stack %s', async (_, hasLeft, top) => {
    await setup();
    await open({ screen: Screens.PIN_LOGIN });
    // Called after the screen has opened but before the code is entered, so that the two-second
    // wait starts on the fake clock.
    freezeTimers();
    fireEvent.changeText(getBox(1), '123456');
    await settle();
    expect(screen.getByRole('alert')).toHaveTextContent('You are now signed in on your TV');

    // One millisecond short of the two seconds nothing may have moved; the next single millisecond
    // completes them.
    await act(() => jest.advanceTimersByTimeAsync(1999));
    expect(navigation.top()?.name).toBe(Screens.PIN_LOGIN);
    // Unmounting stands for leaving. The scripted stack is not touched by it, so the PIN screen
    // stays on top unless the timer still fires.
    if (hasLeft) screen.unmount();
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect(navigation.top()?.name).toBe(top);
  });
});

describe('partitions', () => {
  // Tapping b, c, b leaves only c to add. Tapping an existing value twice takes its deletion back,
  // but the empty list stays under the key. With a limit of one, a new choice replaces the old: b
  // and then c over an existing a adds c and deletes a.
  test.each([
    [3, ['a'], ['b', 'c', 'b'], { key: ['c'] }, {}],
    [3, ['a'], ['a', 'a'], {}, { key: [] }],
    [1, ['a'], ['b', 'c'], { key: ['c'] }, { key: ['a'] }],
    [1, ['a'], ['b', 'a'], { key: [] }, { key: [] }],
  ])('at most %i, with %j, tapping %j', (maxOptions, existing, taps, toAdd, toDelete) => {
    // Each tap builds on the changes of the tap before, while `existing` stays what the server
    // has.
    const changes = taps.reduce(
      (current, value) => toggleOption(current, { mappingKey: 'key', maxOptions }, existing, value),
      NO_CHANGES,
    );
    expect(changes).toEqual({ partitionDataToAdd: toAdd, partitionDataToDelete: toDelete });
  });

  test.each(generations)('each step is saved once (new flow %s)', async enableNewAuthflow => {
    const app = await setup({ appSettings: { ANDROID: { enableNewAuthflow } } });
    SupportedFeatures.config.enablePartitions = true;
    app.dispatch(PartitionsActions.fetchPartitionsRequest());
    await waitForRequests();
    await open({ screen: Screens.PARTITIONS }, 'overlay');
    freezeTimers();
    const choose = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
    const submit = async () => {
      // Two presses within one `act` must still save the step only once.
      act(() => {
        press(TestIDs.SUBMIT_BUTTON);
        press(TestIDs.SUBMIT_BUTTON);
      });
      await settle();
      // The button is gone after the save and the next step takes over only when 400 ms have
      // passed, so the clock must be moved before the next choice.
      expect(screen.queryByRole('button', { name: /Next|Save/ })).toBeNull();
      await act(() => jest.advanceTimersByTimeAsync(400));
    };

    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    choose('Eastmere');
    await submit();
    // Not submitted yet: going back must keep this choice, and it is saved together with the
    // changed first step.
    choose('Highlights');
    act(() => void back.press());
    choose('Kestrel');
    await submit();
    await submit();

    // Kestrel replaces the saved Eastmere, so the second request both adds and deletes under
    // `clb`. The last step has nothing left to save but still sends its empty changes.
    expect(await getBodies('PUT', '/partition')).toEqual([
      { partitionDataToAdd: { clb: ['eastmere'] }, partitionDataToDelete: {} },
      {
        partitionDataToAdd: { clb: ['kestrel'], int: ['highlights'] },
        partitionDataToDelete: { clb: ['eastmere'] },
      },
      NO_CHANGES,
    ]);
    // The session must reflect the saved choices as well, not just the server.
    expect(getSessionUser()?.rpd).toEqual({ clb: ['kestrel'], int: ['highlights'] });
    expect(getOverlays()).toEqual([]);
    expect(storage.entries.get('seenPartitionSelect')).toBe('true');
  });
});

describe('lab', () => {
  test('the mini player switch shows and dismisses the video overlay', async () => {
    await setup();
    await open({ screen: Screens.LAB });
    // The first flip turns the player on and the second turns it off, so the overlay has to appear
    // and then disappear.
    for (const value of [true, false]) {
      flip('enableMiniPlayer_SWITCH');
      await settle();
      expect(getOverlays()).toEqual(value ? [Screens.VIDEO_OVERLAY] : []);
      expect(track).toHaveBeenLastCalledWith('VELKLABS_ENABLEMINIPLAYER', {
        key: 'enableMiniPlayer',
        value,
      });
    }
  });

  test('the sign-in generation is first stored as on, then as off, and keeps the user', async () => {
    await setup();
    await open({ screen: Screens.LAB });
    // The same button is pressed twice. Each press must change the flag, report it in the newest
    // overlay and leave the user signed in.
    for (const status of ['ON', 'OFF']) {
      press('enableNewAuthflow');
      await settle();
      expect(navigation.tree().overlays.at(-1)?.props?.message).toBe(
        `New Authflow status: ${status}`,
      );
      expect(SupportedFeatures.config.enableNewAuthflow).toBe(status === 'ON');
      expect(getSessionUser()).toMatchObject({ apr: 'ID' });
    }
  });
});
