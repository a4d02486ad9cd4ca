import { inspect } from 'node:util';
import { wire } from '@/app/wiring';
import { alert } from '@/platform/alert/index.scripted';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { Analytics } from '@/services/analytics';
import { DependencyManager, http } from '@/services/dependencyManager';
import { createAppStore, getStore } from '@/store';
import { AccountActions } from '@/store/account/actions';
import { Flows } from '@/store/authentication/enumerations';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { fillAuthFlow } from '@/testing/fillAuthFlow';
import { overrideRealm } from '@/testing/overrideRealm';
import { waitForRequests } from '@/testing/requests';
import { setupApp } from '@/testing/setupApp';
import { waitUntil } from '@/testing/waitUntil';
import { AuthenticationManager, auth, getSessionUser } from '.';
import { login } from './flow';
import { LegacyAuthService } from './legacy';

const ROBIN = { id: 'robin@velk.example', secret: 'Robin-1234' };

const generations = {
  'flow-based': {
    enableNewAuthflow: 'ENABLED',
    record: () => getStore().getState().authentication.session,
    signIn({ id, secret } = ROBIN) {
      fillAuthFlow(Flows.LOGIN, { email: id, password: secret });
      return login();
    },
  },
  classic: {
    enableNewAuthflow: 'DISABLED',
    record: SessionSelectors.get,
    signIn: (credentials = ROBIN) => LegacyAuthService.authenticate(credentials),
  },
} as const;

type Guests = 'ALLOWED' | 'DISALLOWED';

beforeEach(() => {
  alert.shown.length = 0;
});

describe.each(Object.entries(generations))('the %s session', (_, generation) => {
  const { enableNewAuthflow, record, signIn } = generation;
  const enterRealm = (fullGuestAccess: Guests) =>
    overrideRealm({ fullGuestAccess, appSettings: { ANDROID: { enableNewAuthflow } } });

  async function appWithGuests(fullGuestAccess: Guests) {
    const app = await setupApp();
    await enterRealm(fullGuestAccess);
    await auth().autoLogin();
    return app;
  }

  test('goes from guest to member and back', async () => {
    await appWithGuests('ALLOWED');
    const guest = record().user;
    expect(guest).toMatchObject({ gue: 1 });
    await Analytics.init(false);

    await signIn();
    const { tokens, isGuest } = await AuthenticationManager.getState();
    const { decodedAuthToken, ...pair } = tokens;
    expect(isGuest).toBe(false);
    expect(record()).toMatchObject({
      cookiePolicyAgreed: false,
      tokens: pair,
      user: { sub: decodedAuthToken?.sub, apr: 'ID', rpd: {} },
    });
    expect(Analytics.manager?.digitalData.user.profile?.profileInfo.profileID).toBe(
      decodedAuthToken?.sub,
    );
    expect(storage.entries.get('authenticatedAccounts')).toBe(JSON.stringify({ [ROBIN.id]: true }));

    await signIn();
    expect(record().cookiePolicyAgreed).toBe(true);

    await auth().logOut();
    expect(record()).toMatchObject({ isLoggingOut: false, user: { gue: 1 } });
    expect([guest?.sub, decodedAuthToken?.sub]).not.toContain(record().user?.sub);
  });

  test('ends with nothing where guests are not allowed', async () => {
    await appWithGuests('DISALLOWED');
    await signIn();
    expect(getSessionUser()).toMatchObject({ apr: 'ID' });
    await auth().logOut();
    expect(await AuthenticationManager.getState()).toMatchObject({ isLoggedIn: false });
    expect(record()).toMatchObject({
      isLoggingOut: false,
      tokens: { authorisationToken: null, refreshToken: null },
    });
    expect(getSessionUser()).toBeUndefined();
  });

  test('goes on with the new tokens when they are renewed', async () => {
    await appWithGuests('DISALLOWED');
    await signIn();
    const { tokens, user } = record();
    await http().refresh();
    await waitUntil(() => record().tokens.refreshToken !== tokens.refreshToken);
    expect(await AuthenticationManager.getTokens()).toMatchObject(record().tokens);
    expect(record()).toMatchObject({ isLoggingOut: false, user: { sub: user?.sub } });
  });

  test("is not taken over by a guest's that comes late", async () => {
    const app = await appWithGuests('ALLOWED');
    const { tokens } = record();
    await app.backend.override('POST', '/login/guest/checkin', { delayMs: 1000, body: tokens });
    const checkIn = auth().checkInGuest();
    await signIn();
    const member = record().user;
    await checkIn;
    await auth().updateAuthorisationToken(tokens.authorisationToken ?? '');
    expect(record().user).toBe(member);
    expect((await AuthenticationManager.getState()).isGuest).toBe(false);
  });

  test('begins and ends while the device saves nothing, and no loader stays', async () => {
    for (const device of [storage, secureStorage]) device.break();
    const app = await appWithGuests('DISALLOWED');
    await signIn();
    await app.waitForRequests();
    expect(getSessionUser()).toMatchObject({ apr: 'ID' });
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);

    await auth().logOut();
    expect(getSessionUser()).toBeUndefined();
    expect(app.state.data.profile.languageAlignmentIsLoading).toBeFalsy();
    for (const device of [storage, secureStorage]) {
      device.break(false);
      await device.remove('saves all that waits');
    }
  });

  test('stays as it is after a wrong password, of which the caller hears without guests', async () => {
    await appWithGuests('ALLOWED');
    const guest = record().user;
    await signIn({ ...ROBIN, secret: 'wrong' });
    expect(record().user).toBe(guest);
    await enterRealm('DISALLOWED');
    await expect(signIn({ ...ROBIN, secret: 'wrong' })).rejects.toMatchObject({ status: 404 });
  });

  test('ends once when it cannot be renewed, and says so unless a guest goes on', async () => {
    await appWithGuests('DISALLOWED');
    const expire = async () => {
      await signIn();
      await secureStorage.set('refresh', 'used before');
      await secureStorage.set('authToken', `${await secureStorage.get('authToken')}.expired`);
      await Promise.allSettled([1, 2, 3].map(() => http().get('/user/preferences')));
      // Reported while the sign-out is under way.
      AuthenticationManager.handleExpiredRefreshToken();
    };
    for (const _round of ['first', 'second']) {
      await expire();
      await waitUntil(() => alert.shown.length > 0);
      expect(getSessionUser()).toBeUndefined();
      expect(alert.shown).toMatchObject([{ title: 'Your session has expired', cancelable: false }]);
      alert.press('OK');
    }
    await enterRealm('ALLOWED');
    for (const _round of ['third', 'fourth']) {
      await expire();
      await waitUntil(() => getSessionUser()?.gue === 1 && !record().isLoggingOut);
      await waitForRequests();
    }
    expect(alert.shown).toEqual([]);
  });

  test('leaves no secret in the open, whatever went wrong', async () => {
    const told: unknown[] = [];
    const secrets = new Set<string>();
    const tell = (...what: unknown[]) => void told.push(what);
    const app = await setupApp();
    jest.spyOn(Analytics, 'track').mockImplementation(tell);
    for (const method of ['log', 'info', 'warn', 'debug'] as const) {
      jest.spyOn(console, method).mockImplementation(tell);
    }
    const openWrite = jest.spyOn(storage.entries, 'set').mockImplementation((key, value) => {
      tell(key, value);
      return Map.prototype.set.call(storage.entries, key, value);
    });
    const secretWrite = jest
      .spyOn(secureStorage.entries, 'set')
      .mockImplementation((key, value) => {
        if ((key === 'authToken' || key === 'refresh') && value) secrets.add(value);
        return Map.prototype.set.call(secureStorage.entries, key, value);
      });

    await enterRealm('ALLOWED');
    await auth().autoLogin();
    await signIn({ ...ROBIN, secret: 'Mistyped-1234' });
    await app.backend.override('POST', '/login', {
      status: 500,
      body: { status: 500, secret: ROBIN.secret },
      times: 1,
    });
    await signIn();
    await signIn();
    await http().refresh();
    await http().put('/user/preferences', { hideSpoilers: true });
    app.dispatch(AccountActions.fetchUserPreferencesRequest());
    await app.waitForRequests();
    await secureStorage.set('refresh', 'Used-before');
    await http().refresh().catch(tell);
    await auth().logOut();
    await app.waitForRequests();
    openWrite.mockRestore();
    secretWrite.mockRestore();
    jest.restoreAllMocks();

    const addresses = (await app.backend.requests()).map(({ path, query }) => ({ path, query }));
    const { reports, breadcrumbs, tags, user } = crashReporter;
    const everything = inspect(
      [told, await app.backend.logs(), addresses, reports, breadcrumbs, tags, user],
      {
        depth: null,
        maxArrayLength: null,
        maxStringLength: null,
      },
    );
    expect(everything).toContain('reduxPersist:services');
    expect(everything).toContain('login.success');
    expect(secrets.size).toBeGreaterThan(8);
    for (const secret of [...secrets, ROBIN.secret, 'Mistyped-1234']) {
      expect(everything.includes(secret)).toBe(false);
    }
    reports.length = 0;
  });

  test('starts again whole, wherever the process ended', async () => {
    const moments: Map<string, string>[] = [];
    const pairs: (string | undefined)[][] = [];
    const keepPair = () =>
      pairs.push([secureStorage.entries.get('authToken'), secureStorage.entries.get('refresh')]);

    await appWithGuests('ALLOWED');
    keepPair();
    const { entries } = secureStorage;
    const write = jest.spyOn(entries, 'set').mockImplementation((key, value) => {
      Map.prototype.set.call(entries, key, value);
      moments.push(new Map(entries));
      return entries;
    });
    await signIn();
    keepPair();
    await auth().logOut();
    keepPair();
    write.mockRestore();

    for (const moment of moments) {
      entries.clear();
      for (const [key, value] of moment) entries.set(key, value);
      createAppStore();
      wire();
      await DependencyManager.setup();
      await waitForRequests();
      await enterRealm('ALLOWED');
      await auth().autoLogin();

      const { tokens, isLoggedIn } = await AuthenticationManager.getState();
      const pairOf = (token: string | null) => pairs.findIndex(pair => pair.includes(token ?? ''));
      expect(isLoggedIn).toBe(true);
      expect(pairOf(tokens.authorisationToken)).toBe(pairOf(tokens.refreshToken));
      expect(record()).toMatchObject({
        isLoggingOut: false,
        user: { sub: tokens.decodedAuthToken?.sub },
      });
    }
  }, 60_000);
});
