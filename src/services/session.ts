import { jwt } from '@/platform/jwt';
import * as s from '@/utils/schema';

/** Null before the first sign-in, empty after a log-out. */
export interface AuthTokens {
  authorisationToken: string | null;
  refreshToken: string | null;
}

export const NO_TOKENS: AuthTokens = { authorisationToken: null, refreshToken: null };

/** The claims of an access token; the app does not verify its signature. */
export interface TokenClaims {
  sub?: string;
  aud?: string | string[];
  /** Seconds since the epoch. */
  exp?: number;
  /** Set for a guest. */
  gue?: unknown;
  /** The sign-in provider's name. */
  apr?: string;
  /** Only in a social provider's identity token. */
  nonce?: string;
  /** The user's segments, each as "key:value1,value2". */
  rpd?: string[];
  /** The client's IP address and location, as the backend sees them. */
  ip?: string;
  loc?: string;
}

/** The values of each segment that the user belongs to. */
export type Segments = Record<string, string[]>;

export interface SessionUser extends Omit<TokenClaims, 'rpd'> {
  rpd?: Segments;
  /** 1 when parental restrictions apply. */
  par?: number;
}

export interface AuthState {
  tokens: AuthTokens & { decodedAuthToken: TokenClaims | null };
  isGuest: boolean;
  isLoggedIn: boolean;
}

export const authTokensSchema: s.Schema<AuthTokens> = s.object({
  authorisationToken: s.nullable(s.string),
  refreshToken: s.nullable(s.string),
});

const claimFields = {
  sub: s.optionalString,
  aud: s.optional(s.either(s.string, s.array(s.string))),
  exp: s.optional(s.number),
  apr: s.optionalString,
  nonce: s.optionalString,
  ip: s.optionalString,
  loc: s.optionalString,
  par: s.optional(s.number),
};

export const tokenClaimsSchema: s.Schema<TokenClaims> = s.object({
  ...claimFields,
  rpd: s.optional(s.array(s.string)),
});

export const sessionUserSchema: s.Schema<SessionUser> = s.object({
  ...claimFields,
  rpd: s.optional(s.record(s.array(s.string))),
});

const userSegments = new Map<string, string[]>();

/** The current user's segments, for third-party code such as an advertising SDK. */
export const UserSegmentManager = {
  getUserSegments: () => Object.fromEntries(userSegments),
  setUserSegment: (key: string, values: string[]) => void userSegments.set(key, values),
  clear: () => userSegments.clear(),
};

/** Returns the unverified claims. Throws for a string that is not a JWT. */
export const decode = (token: string): TokenClaims =>
  s.parse(tokenClaimsSchema, jwt.decode(token), 'token claims');

function toSegments(entries: string[]): Segments {
  return Object.fromEntries(
    entries.map(entry => {
      const [key = '', values] = entry.split(':');
      if (values === undefined) throw new Error('A segment of the access token has no values');
      return [key, values.split(',')];
    }),
  );
}

/** Also replaces the segments in `UserSegmentManager` with the user's. */
export function decodeUser(token: string): SessionUser {
  const { rpd = [], ...claims } = decode(token);
  const segments = toSegments(rpd);
  UserSegmentManager.clear();
  for (const [key, values] of Object.entries(segments)) {
    UserSegmentManager.setUserSegment(key, values);
  }
  return { ...claims, rpd: segments };
}
