import { randomBytes, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { readToken, signToken } from './jwt';

const ACCESS_SECONDS = 3600;

export interface User {
  id: string;
  isGuest: boolean;
  /** Absent for a guest. */
  profile?: { contactEmail: string; firstName?: string; lastName?: string; fullName?: string };
  /** The chosen values, by the mapping key of their partition. */
  partitions?: Record<string, string[]>;
  isRestricted?: boolean;
  /** Where the user has signed in last. */
  provider?: string;
  /** The account is deleted. */
  isRemoved?: boolean;
}

const NOBODY: User = { id: 'nobody', isGuest: true };

/** Who is signed in: an access token tells who asks, and a refresh token is good for one new pair. */
export function createSessions() {
  const secret = randomBytes(32).toString('hex');
  const users = new Map<string, User>();
  const refreshTokens = new Map<string, User>();

  function accessToken(user: User, realm: string, address: string) {
    const chosen = Object.entries(user.partitions ?? {}).filter(([, values]) => values.length > 0);
    const claims = {
      sub: user.id,
      aud: realm,
      apr: user.provider ?? 'ID',
      gue: user.isGuest ? 1 : undefined,
      rpd: chosen.map(([key, values]) => `${key}:${values.join(',')}`),
      par: user.isRestricted ? 1 : 0,
      ip: address,
      loc: 'US',
      // Two tokens of the same second must differ, or the app takes the new one for the old.
      jti: randomUUID(),
      exp: Math.floor(Date.now() / 1000) + ACCESS_SECONDS,
    };
    return signToken(claims, secret);
  }

  function open(user: User, realm: string, address: string) {
    users.set(user.id, user);
    const refreshToken = randomBytes(24).toString('base64url');
    refreshTokens.set(refreshToken, user);
    return { authorisationToken: accessToken(user, realm, address), refreshToken };
  }

  /** Who a request comes from. The app asks some things before it has a token, as nobody yet. */
  function getUser({ headers }: FastifyRequest): User {
    const token = headers.authorization?.replace(/^Bearer ?/, '');
    if (!token) return NOBODY;
    const user = users.get(String(readToken(token, secret)?.sub));
    if (!user) throw new ApiError(401, 'UNAUTHORIZED', 'This access token is not valid');
    return user;
  }

  return {
    open,
    accessToken,
    getUser,

    /** For what a guest has not got. */
    requireMember(request: FastifyRequest) {
      const user = getUser(request);
      if (user.isGuest) throw new ApiError(403, 'NOT_SIGNED_IN', 'This is for signed-in users');
      return user;
    },

    openForGuest: (realm: string, address: string) =>
      open({ id: `guest-${randomUUID()}`, isGuest: true }, realm, address),

    refresh(refreshToken: string, realm: string, address: string) {
      const user = refreshTokens.get(refreshToken);
      if (!user) throw new ApiError(401, 'INVALID_REFRESH_TOKEN', 'The session has ended');
      refreshTokens.delete(refreshToken);
      return open(user, realm, address);
    },

    /** Ends all sessions of a user, who is no more. */
    remove(removed: User) {
      removed.isRemoved = true;
      users.delete(removed.id);
      for (const [token, user] of refreshTokens) if (user === removed) refreshTokens.delete(token);
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;
