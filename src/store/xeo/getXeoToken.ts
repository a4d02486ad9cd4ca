import type { UserProfile } from '@/api/account';
import { settings } from '@/config/settings';
import { jwt } from '@/platform/jwt';
import type { SessionUser } from '@/services/session';

/** Tells the companion chat who the user is. */
export async function getXeoToken(
  sessionUser: SessionUser | undefined,
  profile: Partial<UserProfile> | undefined,
) {
  if (!sessionUser || !profile) return undefined;
  const { aud, sub } = sessionUser;
  // Some accounts carry the names at the top.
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
