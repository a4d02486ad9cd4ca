/*
 * Validates the session's token pair, the claims of a decoded token and the user built from them;
 * the last two share their fields except for the shape of `rpd`.
 */
import * as s from '@/utils/schema';
import type { AuthTokens, SessionUser, TokenClaims } from './types';

export const authTokensSchema: s.Schema<AuthTokens> = s.object({
  authorisationToken: s.nullable(s.string),
  refreshToken: s.nullable(s.string),
});

const claims = {
  sub: s.optionalString,
  aud: s.optional(s.either(s.string, s.array(s.string))),
  exp: s.optional(s.number),
  apr: s.optionalString,
  nonce: s.optionalString,
  ip: s.optionalString,
  loc: s.optionalString,
  par: s.optional(s.number),
};

/**
 * `rpd` is still the raw list here; `decodeUser` turns it into the record that `sessionUserSchema`
 * accepts.
 */
export const tokenClaimsSchema: s.Schema<TokenClaims> = s.object({
  ...claims,
  rpd: s.optional(s.array(s.string)),
});

export const sessionUserSchema: s.Schema<SessionUser> = s.object({
  ...claims,
  rpd: s.optional(s.record(s.array(s.string))),
});
