/*
 * Feeds malformed responses, token claims and stored data to the app and checks what survives.
 * Where a usable part remains, the bad fields or list items are dropped or given a default. Where
 * nothing usable remains, the request rejects with a `SchemaError` and leaves one crash report.
 * The backend is overridden before each request, so the real parsing runs on the given body.
 */
import { AccountApi } from '@/api/account';
import { AuthenticationApi } from '@/api/authentication';
import { LegacyAuthApi } from '@/api/legacyAuth';
import { PartitionsApi } from '@/api/partitions';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { jwt } from '@/platform/jwt';
import { storage } from '@/platform/storage/index.scripted';
import { StorageKeys } from '@/services/dependencyManager';
import { decodeUser } from '@/services/session';
import { dispatchFetchUserPreferences } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { isKnownAccount, rememberAccount } from './accountLinking';

/**
 * The paging that is filled in where a response has none.
 */
const NO_MORE = { lastSeen: null, moreDataAvailable: false };
/**
 * Incomplete on its own, as it has no `options`; the partition test uses it both as the item to
 * drop and as the base of the valid one.
 */
const team = { name: 'TEAM', mappingKey: 'clb', displayName: 'Team', minOptions: 1, maxOptions: 1 };
const option = { value: 'a', displayName: 'A' };
const consent = { fieldName: 'news', fieldType: 'BINARY_CHOICE', label: 'News' };
const country = { iso3166alpha2: 'US', name: 'United States' };

test('invalid preferences never reach the store', async () => {
  const app = await setupApp();
  // Taken before the fetch, so it holds the values that must survive it.
  const { data } = app.state.account.userPreferences;
  const body = { language: null, videoSocial: 'no', hideSpoilers: true };
  await app.backend.override('GET', '/user/preferences', { body });
  await dispatchFetchUserPreferences();
  await app.waitForRequests();
  // The `null` language and the text for `videoSocial` leave the old values in place, while the
  // valid `hideSpoilers` from the same body is applied.
  expect(app.state.account.userPreferences.data).toEqual({ ...data, hideSpoilers: true });
});

// Each row pairs a body with what must be left of it. A bad optional value falls back, as
// `refreshToken: {}` becomes `null`, and `defaultValue: false` becomes the text "false". A bad
// list item disappears without taking its neighbours along: of the options 7 and A, only A stays.
test.each([
  [
    'GET',
    '/user/profile',
    AccountApi.getUserProfile,
    { id: '1', fullName: 7, name: 'R' },
    { id: '1' },
  ],
  [
    'POST',
    '/login/guest/checkin',
    AuthenticationApi.loginAsGuest,
    { authorisationToken: 'a', refreshToken: {} },
    { authorisationToken: 'a', refreshToken: null },
  ],
  [
    'GET',
    '/consent-prompt',
    AuthenticationApi.getConsentLabels,
    { fields: [null, { ...consent, text: {}, defaultValue: false }] },
    { fields: [{ ...consent, defaultValue: 'false' }] },
  ],
  [
    'GET',
    '/i18n/country-codes',
    AuthenticationApi.getCountryList,
    { countries: [{ name: 'Nowhere' }, { ...country, addressRequiredFields: null }] },
    { countries: [{ ...country, addressRequiredFields: [] }] },
  ],
  [
    'GET',
    '/partition',
    PartitionsApi.getPartitions,
    { items: [team, { ...team, options: { items: [7, option] } }] },
    {
      items: [{ ...team, options: { items: [option], pagingResponse: NO_MORE } }],
      pagingResponse: NO_MORE,
    },
  ],
] as const)(
  '%s %s keeps the valid part of a response',
  async (method, path, request, body, valid) => {
    const app = await setupApp();
    await app.backend.override(method, path, { body });
    expect(await request()).toEqual(valid);
  },
);

// Here the required part itself is missing or of the wrong type, such as a list in place of the
// preferences object, so there is nothing to keep.
test.each([
  ['GET', '/user/preferences', AccountApi.getUserPreferences, []],
  ['GET', '/consent-prompt', AuthenticationApi.getConsentLabels, { fields: null }],
  ['GET', '/login/oauth2/RUSK/login-url', () => LegacyAuthApi.oauthLoginUrl('RUSK', ''), {}],
  [
    'PUT',
    '/partition',
    () => PartitionsApi.updateUserPartitions({ partitionDataToAdd: {}, partitionDataToDelete: {} }),
    {},
  ],
] as const)('%s %s rejects an unusable response', async (method, path, request, body) => {
  const app = await setupApp();
  await app.backend.override(method, path, { body });
  await expect(request()).rejects.toMatchObject({ name: 'SchemaError' });
  // Exactly one report per failure; `splice(0)` also removes it from the shared list.
  expect(crashReporter.reports.splice(0)).toHaveLength(1);
});

test('invalid claims are dropped from the session user', async () => {
  const token = await jwt.sign({ sub: 'u1', apr: 7, rpd: [null, 'clb:a'], other: 1 }, 'secret');
  // The number in `apr` and the `null` in `rpd` are dropped, "clb:a" is grouped as `a` under
  // `clb`, and the unknown claim `other` is kept.
  expect(decodeUser(token)).toEqual({ sub: 'u1', rpd: { clb: ['a'] }, other: 1 });
});

// The first value parses but is no list, the second is not even valid JSON; remembering an account
// must work after both.
test.each(['null', '{'])('a stored account list of %s is replaced', async stored => {
  storage.entries.set(StorageKeys.AUTHENTICATED_ACCOUNTS, stored);
  await rememberAccount('robin');
  expect(await isKnownAccount('robin')).toBe(true);
});
