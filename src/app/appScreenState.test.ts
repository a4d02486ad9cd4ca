/*
 * Builds a store state, a realm and a user for each table row, and checks which screen state the
 * rules pick. A row overrides only what sets it apart from an app that has finished launching.
 * Rows that match two rules at once, such as an old app whose first splash is up, pin the order of
 * those rules.
 */
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import type { RealmData } from '@/services/realm';
import type { RootState } from '@/store';
import { createTestStore } from '@/testing/createTestStore';
import { setupServices } from '@/testing/setupServices';
import { getAppScreenState } from './appScreenState';

beforeAll(setupServices);

const signedOut = { isLoggedIn: false, isGuest: false };
/**
 * A guest has a session too, so `isLoggedIn` alone cannot tell a guest from a member.
 */
const guest = { isLoggedIn: true, isGuest: true };
const member = { isLoggedIn: true, isGuest: false };

/**
 * Either flag, if true, would yield LOADER before the version, guest and sign-in rules are
 * reached.
 */
const started = { dependencyManagerIsLoading: false, showInitialSplashscreen: false };
const updating = { env: 'qa', isUpdating: true };

/** Overrides the state of an app that has finished launching. */
interface StateOverrides {
  theme?: Partial<RootState['theme']>;
  profile?: Partial<RootState['data']['profile']>;
  environment?: RootState['data']['environment'];
  isLoggingOut?: boolean;
}

/**
 * The profile is not merged with the store's: it holds only `started` and the row's overrides. A
 * flag that a row leaves out, such as `languageAlignmentIsLoading`, is undefined and counts as
 * false.
 */
function stateWith({
  theme,
  profile,
  environment,
  isLoggingOut = false,
}: StateOverrides): RootState {
  const state = createTestStore().getState();
  const session = { ...state.services.session, isLoggingOut };
  return {
    ...state,
    theme: { ...state.theme, ...theme },
    data: {
      ...state.data,
      profile: { ...started, ...profile },
      environment: environment ?? state.data.environment,
    },
    services: { ...state.services, session },
  };
}

type Case = [
  expected: string,
  description: string,
  user: typeof signedOut,
  fullGuestAccess: 'ALLOWED' | 'DISALLOWED',
  overrides?: StateOverrides,
  supportedVersion?: string,
];

// 4.10.0 must beat 4.2.1, which a comparison as text would get wrong, and an equal version must
// not ask for an upgrade.
test.each<Case>([
  ['APP', 'a member', member, 'DISALLOWED'],
  ['APP', 'a member where guests are allowed', member, 'ALLOWED'],
  ['APP', 'a signed-out user where guests are allowed', signedOut, 'ALLOWED'],
  ['GUEST', 'a guest where they are allowed', guest, 'ALLOWED'],
  ['LOGIN', 'a guest where they are not', guest, 'DISALLOWED'],
  ['LOGIN', 'a signed-out user', signedOut, 'DISALLOWED'],
  ['UPGRADE', 'an old app', member, 'ALLOWED', {}, '4.10.0'],
  ['APP', 'an app that is just new enough', member, 'ALLOWED', {}, '4.2.1'],
  ['LOADER', 'a log-out', member, 'ALLOWED', { isLoggingOut: true }],
  ['GUEST', 'a log-out that has led to a guest', guest, 'ALLOWED', { isLoggingOut: true }],
  ['LOADER', 'a change of environment', member, 'ALLOWED', { environment: updating }],
  [
    'LOADER',
    'an old app whose first splash is up',
    member,
    'ALLOWED',
    { profile: { showInitialSplashscreen: true } },
    '5.0.0',
  ],
  [
    'LOADER',
    'a change of language',
    member,
    'ALLOWED',
    { profile: { languageAlignmentIsLoading: true } },
  ],
  [
    'THEME_SETUP_LOADER',
    'a theme that is being downloaded while the services are built',
    member,
    'ALLOWED',
    { theme: { setupInProgress: true }, environment: updating },
  ],
])(
  '%s for %s',
  (expected, _, user, fullGuestAccess, overrides = {}, supportedVersion = '4.0.0') => {
    // The default supported version, 4.0.0, is lower than this, so the upgrade rule stays out of
    // rows that do not name a version.
    DeviceInfo.appVersion = '4.2.1';
    const realm = DependencyManager.getRealmData();
    if (!realm) throw new Error('There is no realm');
    // Only the android entry gets the row's version, so the UPGRADE row relies on
    // `startupConfig.os` being android here.
    const data: RealmData = {
      ...realm,
      settings: { ...realm.settings, fullGuestAccess },
      appSettings: {
        ...realm.appSettings,
        android: { ...realm.appSettings.android, supportedVersion },
      },
    };
    expect(getAppScreenState(stateWith(overrides), data, user)).toBe(expected);
  },
);
