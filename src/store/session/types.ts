export interface AuthTokens {
  authorisationToken: string | null;
  refreshToken: string | null;
}

/** The claims of the access token. */
export interface SessionUser {
  sub: string;
  aud?: string;
  /** Seconds since the epoch. */
  exp?: number;
  /** Set for a guest. */
  gue?: unknown;
  /** The sign-in provider's name. */
  apr?: string;
  /** The user's segments: the values of each, by its key. */
  rpd?: Record<string, string[]>;
  ip?: string;
  loc?: string;
  /** 1 when parental restrictions apply. */
  par?: number;
}

/** Each sign-in generation keeps one: the classic here, the flow-based in `authentication`. */
export interface SessionState {
  cookiePolicyAgreed: boolean;
  isLoggingOut: boolean;
  tokens: AuthTokens;
  user?: SessionUser;
}
