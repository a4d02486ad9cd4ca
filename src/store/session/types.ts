import type { AuthTokens, SessionUser } from '@/services/session';

/** Each sign-in generation keeps one: the classic here, the flow-based in `authentication`. */
export interface SessionState {
  cookiePolicyAgreed: boolean;
  /** The app shows its loader meanwhile. */
  isLoggingOut: boolean;
  tokens: AuthTokens;
  user?: SessionUser;
}
