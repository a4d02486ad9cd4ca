import type { AuthTokens, SessionUser } from '@/services/session';

/** Each generation keeps one: legacy in `services.session`, flow in `authentication.session`. */
export interface SessionState {
  cookiePolicyAgreed: boolean;
  /** The app shows the loader while this is true. */
  isLoggingOut: boolean;
  tokens: AuthTokens;
  user?: SessionUser;
}
