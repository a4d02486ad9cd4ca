import { jwt } from '@/platform/jwt';
import * as s from '@/utils/schema';

export const authTokensSchema = s.object({
  authorisationToken: s.nullable(s.string),
  refreshToken: s.nullable(s.string),
});

/** Null before the first sign-in, empty after a log-out. */
export type AuthTokens = s.Infer<typeof authTokensSchema>;

export const NO_TOKENS: AuthTokens = { authorisationToken: null, refreshToken: null };

const claimFields = {
  sub: s.optionalString,
  aud: s.optional(s.either(s.string, s.array(s.string))),
  /** Seconds since the epoch. */
  exp: s.optionalNumber,
  /** Set for a guest. */
  gue: s.unknown,
  /** The sign-in provider's name. */
  apr: s.optionalString,
  /** Only in a social provider's identity token. */
  nonce: s.optionalString,
  /** The client's IP address and location, as the backend sees them. */
  ip: s.optionalString,
  loc: s.optionalString,
  /** 1 when parental restrictions apply. */
  par: s.optionalNumber,
};

/** The user's segments, each as "key:value1,value2". */
export const tokenClaimsSchema = s.object({ ...claimFields, rpd: s.optional(s.array(s.string)) });

/** The values of each segment that the user belongs to. */
const segmentsSchema = s.record(s.array(s.string));

export const sessionUserSchema = s.object({ ...claimFields, rpd: s.optional(segmentsSchema) });

/** The claims of an access token; the app does not verify its signature. */
export type TokenClaims = s.Infer<typeof tokenClaimsSchema>;
export type Segments = s.Infer<typeof segmentsSchema>;
export type SessionUser = s.Infer<typeof sessionUserSchema>;

export interface AuthState {
  tokens: AuthTokens & { decodedAuthToken: TokenClaims | null };
  isGuest: boolean;
  isLoggedIn: boolean;
}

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
