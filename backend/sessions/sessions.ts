import { randomBytes, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { signToken, verifyToken } from './jwt';

const ACCESS_TOKEN_TTL_SECONDS = 3600;

export interface User {
  id: string;
  isGuest: boolean;
  /** Absent for a guest. */
  profile?: { contactEmail: string; firstName?: string; lastName?: string; fullName?: string };
  /** The selected values, by the mapping key of their partition. */
  partitions?: Record<string, string[]>;
  isRestricted?: boolean;
  /** The provider of the latest sign-in. */
  provider?: string;
  isDeleted?: boolean;
}

const ANONYMOUS_USER: User = { id: 'anonymous', isGuest: true };

/** Issues and verifies tokens; a refresh token can be exchanged for a new pair once. */
export function createSessions() {
  const secret = randomBytes(32).toString('hex');
  const users = new Map<string, User>();
  const refreshTokens = new Map<string, User>();

  function accessToken(user: User, realm: string, ip: string) {
    const selected = Object.entries(user.partitions ?? {}).filter(
      ([, values]) => values.length > 0,
    );
    const claims = {
      sub: user.id,
      aud: realm,
      apr: user.provider ?? 'ID',
      gue: user.isGuest ? 1 : undefined,
      rpd: selected.map(([key, values]) => `${key}:${values.join(',')}`),
      par: user.isRestricted ? 1 : 0,
      ip,
      loc: 'US',
      // Tokens issued in the same second must differ, or the app would not detect the refresh.
      jti: randomUUID(),
      exp: Math.floor(Date.now() / 1000) + ACCESS_TOKEN_TTL_SECONDS,
    };
    return signToken(claims, secret);
  }

  function open(user: User, realm: string, ip: string) {
    users.set(user.id, user);
    const refreshToken = randomBytes(24).toString('base64url');
    refreshTokens.set(refreshToken, user);
    return { authorisationToken: accessToken(user, realm, ip), refreshToken };
  }

  /** Returns the request's user; requests sent before the app has a token are anonymous. */
  function getUser({ headers }: FastifyRequest): User {
    const token = headers.authorization?.replace(/^Bearer ?/, '');
    if (!token) return ANONYMOUS_USER;
    const user = users.get(String(verifyToken(token, secret)?.sub));
    if (!user) throw new ApiError(401, 'UNAUTHORIZED', 'This access token is not valid');
    return user;
  }

  function revokeRefreshTokens(owner: User) {
    for (const [token, user] of refreshTokens) if (user === owner) refreshTokens.delete(token);
  }

  return {
    open,
    revokeRefreshTokens,
    accessToken,
    getUser,

    /** Returns the request's user, and rejects guests. */
    requireMember(request: FastifyRequest) {
      const user = getUser(request);
      if (user.isGuest) throw new ApiError(403, 'NOT_SIGNED_IN', 'Sign-in is required');
      return user;
    },

    openForGuest: (realm: string, ip: string) =>
      open({ id: `guest-${randomUUID()}`, isGuest: true }, realm, ip),

    refresh(refreshToken: string, realm: string, ip: string) {
      const user = refreshTokens.get(refreshToken);
      if (!user) throw new ApiError(401, 'INVALID_REFRESH_TOKEN', 'The session has ended');
      refreshTokens.delete(refreshToken);
      return open(user, realm, ip);
    },

    /** Deletes a user and ends all their sessions. */
    remove(removed: User) {
      removed.isDeleted = true;
      users.delete(removed.id);
      revokeRefreshTokens(removed);
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;
