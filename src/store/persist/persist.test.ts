import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { AccountActions } from '@/store/account/actions';
import { LabActions } from '@/store/lab/slice';
import type { LanguageAction } from '@/store/language/actions';
import { SessionActions } from '@/store/session/slice';
import { initialState } from '@/store/slices';
import { createTestStore } from '@/testing/createTestStore';
import { waitForRequests } from '@/testing/requests';

const tokens = { authorisationToken: 'jwt-access', refreshToken: 'jwt-renewal' };
const containsToken = ({ entries }: typeof storage) =>
  [...entries.values()].some(json => json.includes('jwt-'));

async function restart() {
  await waitForRequests();
  const store = createTestStore();
  await waitForRequests();
  return store;
}

beforeEach(() => {
  storage.entries.clear();
  secureStorage.entries.clear();
});

test('account, lab and services survive a restart, but loading flags do not', async () => {
  const { dispatch } = await restart();
  dispatch(SessionActions.update({ tokens }));
  dispatch(LabActions.update({ key: 'enableMiniPlayer', value: true }));
  dispatch(AccountActions.fetchUserPreferencesSuccess({ hideSpoilers: true }));
  dispatch(AccountActions.fetchUserPreferencesRequest());

  const { account, lab, services } = (await restart()).getState();
  expect(account.userPreferences).toMatchObject({
    data: { hideSpoilers: true, videoSocial: true },
    isFetching: false,
  });
  expect(lab.enableMiniPlayer).toBe(true);
  expect(services).toMatchObject({ session: { tokens }, persist: { isHydrated: true } });
  expect(containsToken(storage)).toBe(false);
});

test('an interrupted log-out leaves no session and no loader behind', async () => {
  const { dispatch } = await restart();
  dispatch(LabActions.update({ key: 'D2G', value: true }));
  dispatch(SessionActions.update({ tokens }));
  dispatch(SessionActions.logout());

  const { lab, services } = (await restart()).getState();
  expect(lab.D2G).toBe(true);
  expect(services.session).toEqual(initialState.services.session);
  expect(containsToken(secureStorage)).toBe(false);
});

test('rehydration does not undo an earlier log-out', async () => {
  storage.entries.set('reduxPersist:services', JSON.stringify({ session: { tokens } }));
  const { dispatch, getState } = createTestStore();
  dispatch(SessionActions.logout());
  await waitForRequests();
  expect(getState().services.session.tokens).toEqual(initialState.services.session.tokens);
  expect(containsToken(storage) || containsToken(secureStorage)).toBe(false);
});

test('rehydration does not overwrite newer state', async () => {
  const old = { language: { setLanguage: 'es_ES' }, session: { tokens: { refreshToken: 'old' } } };
  storage.entries.set('reduxPersist:services', JSON.stringify(old));
  storage.entries.set('reduxPersist:account', '{"userPreferences":{"data":{"subTitles":true}}}');
  const { dispatch, getState } = createTestStore();
  dispatch<LanguageAction>({ type: 'language/UPDATE_LANGUAGE', setLanguage: 'en_US' });
  dispatch(SessionActions.update({ tokens }));
  dispatch(AccountActions.fetchUserPreferencesSuccess({ subTitles: false }));
  await waitForRequests();
  expect(getState().services).toMatchObject({
    persist: { isHydrated: true },
    language: { setLanguage: 'en_US' },
    session: { tokens },
  });
  expect(getState().account.userPreferences.data.subTitles).toBe(false);
});

test('a stored field of the wrong type keeps its initial value, and its siblings are restored', async () => {
  const language = { setLanguage: 'es_ES', translations: null, languageAlignment: 7 };
  storage.entries.set('reduxPersist:services', JSON.stringify({ language, session: [] }));
  storage.entries.set('reduxPersist:lab', '{"D2G":true,"enableLabs":"x"}');
  const { lab, services } = (await restart()).getState();
  expect(services.language).toEqual({ ...initialState.services.language, setLanguage: 'es_ES' });
  expect(services.session).toEqual(initialState.services.session);
  expect(lab).toEqual({ ...initialState.lab, D2G: true });
});

const storedServices = {
  language: { setLanguage: 'es_ES' },
  session: { tokens },
  xeo: { xeoToken: 'chat' },
};

test.each([
  ['of this version', '{"reduxVersion":3}', storedServices],
  ['of another version', '{"reduxVersion":2}', { session: { tokens }, xeo: { xeoToken: null } }],
  ['with an unreadable version marker', '{', storedServices],
])('stored state %s is restored as far as it is compatible', async (_, marker, restored) => {
  storage.entries.set('__redux-persist-migrations__', marker);
  storage.entries.set('reduxPersist:services', JSON.stringify(storedServices));
  const { services } = (await restart()).getState();
  expect(services).toMatchObject({ language: { setLanguage: 'en_US' }, ...restored });
});

test.each([
  [
    'stored state that is not JSON',
    () => storage.entries.set('reduxPersist:account', '{"userPref'),
  ],
  ['a storage that fails', () => storage.break()],
])('the app starts with %s', async (_, corrupt) => {
  corrupt();
  const state = (await restart()).getState();
  storage.break(false);
  expect(state.account).toEqual(initialState.account);
  expect(state.services.persist.isHydrated).toBe(true);
});

test('synchronous changes are saved once, with the last value', async () => {
  const { dispatch } = await restart();
  const set = jest.spyOn(storage, 'set');
  for (const value of ['33', '34', '27', '33'] as const) {
    dispatch(LabActions.update({ key: 'qiroMatchDay', value }));
  }
  await waitForRequests();
  expect(set).toHaveBeenCalledTimes(1);
  expect(storage.entries.get('reduxPersist:lab')).toContain('"qiroMatchDay":"33"');
});

test('a change of the session writes no labels, and a change of language no tokens', async () => {
  const { dispatch } = await restart();
  const writes = [storage, secureStorage].map(port => jest.spyOn(port, 'set').mockClear());
  const counts = () => writes.map(({ mock }) => mock.calls.length);
  dispatch(SessionActions.update({ tokens }));
  await waitForRequests();
  expect(counts()).toEqual([0, 1]);
  dispatch<LanguageAction>({ type: 'language/UPDATE_LANGUAGE', setLanguage: 'es_ES' });
  await waitForRequests();
  expect(counts()).toEqual([1, 1]);
});
