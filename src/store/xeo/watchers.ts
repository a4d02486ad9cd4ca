import { call, put, select, take } from 'typed-redux-saga';
import type { UserProfile } from '@/api/account';
import { validateXeoToken } from '@/api/xeo';
import { settings } from '@/config/settings';
import { jwt } from '@/platform/jwt';
import { SupportedFeatures } from '@/services/features';
import type { SessionUser } from '@/services/session';
import { AccountActions, AccountActionTypes } from '@/store/account/actions';
import { AccountSelectors } from '@/store/account/selectors';
import { onLatest } from '@/store/effects';
import { getActiveSession } from '@/store/session/slice';
import { GENERATE_XEO_TOKEN, generateXeoTokenSuccess } from './slice';

/** The chat accepts only this issuer, in every realm. */
const ISSUER = 'fenwick-caldra';

export function* xeoSagas() {
  yield onLatest(GENERATE_XEO_TOKEN, generateToken);
}

/** On any failure, the current token is kept. */
function* generateToken() {
  if (!SupportedFeatures.config.enableXeo) return;
  yield* put(AccountActions.fetchUserProfileRequest());
  yield* take(AccountActionTypes.FETCH_USER_PROFILE_SUCCESS);
  const { user } = yield* select(getActiveSession);
  const { data } = yield* select(AccountSelectors.getUserProfileState);
  try {
    const xeoToken = yield* call(getXeoToken, user, data);
    if (!xeoToken) return;
    const { response } = yield* call(validateXeoToken, xeoToken);
    const { user: currentUser } = yield* select(getActiveSession);
    // The next user must not chat under this user's name.
    const isSameUser = currentUser?.sub === user?.sub;
    if (response.status === 200 && isSameUser) yield* put(generateXeoTokenSuccess({ xeoToken }));
  } catch {
    // The chat still works without a token, but does not show the user's name.
  }
}

/** Creates the token that identifies the user to the companion chat. */
export async function getXeoToken(
  sessionUser: SessionUser | undefined,
  profile: Partial<UserProfile> | undefined,
) {
  if (!sessionUser || !profile) return undefined;
  const { aud, sub } = sessionUser;
  // Accounts carry the names either at the top level or under `name`.
  const { firstName, lastName, fullName } = { ...profile, ...profile.name };
  const [first, last] = fullName?.split(' ') ?? [];
  const claims = {
    iss: ISSUER,
    aud,
    sub,
    firstName: firstName || first,
    lastName: lastName || last,
    email: profile.contactEmail,
  };
  return jwt.sign(claims, settings.companionChat.secret);
}
