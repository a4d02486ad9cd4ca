import type { UserProfile } from '@/api/account';
import { settings } from '@/config/settings';
import { jwt } from '@/platform/jwt';
import type { SessionUser } from '@/services/session';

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
    iss: 'fenwick-caldra',
    aud,
    sub,
    firstName: firstName || first,
    lastName: lastName || last,
    email: profile.contactEmail,
  };
  return jwt.sign(claims, settings.companionChat.secret);
}
