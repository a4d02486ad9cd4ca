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
