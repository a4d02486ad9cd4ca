import type { ScreenTarget } from '@/navigation/screenProps';
import type { AuthTokens } from '@/services/session';

/** What the rest of the app needs from sign-in. Both generations implement it. */
export interface AuthService {
  /** Restores the stored session or checks a guest in. Rejects when the check-in fails. */
  autoLogin(): Promise<void>;
  /** For realms that allow guests. Rejects when every attempt fails. */
  checkInGuest(): Promise<void>;
  /** Continues as a guest where the realm allows it. Never rejects. */
  logOut(): Promise<void>;
  /** Copies tokens that are already in device storage to the store. */
  syncTokens(tokens: AuthTokens): Promise<void>;
  /** Adopts an access token with changed claims, unless another user has signed in meanwhile. */
  updateAuthorisationToken(token: string): Promise<void>;

  /** The root screen for a signed-out user. */
  getInitialScreen(): ScreenTarget;
  /** Opens sign-in as a modal, for a guest. */
  openSignIn(componentId: string): void;
  /** Like `openSignIn`, but starts at registration where the realm allows it. */
  openRegistration(componentId: string): void;
}
