/*
 * Adapts the legacy functions to the common `AuthService` interface.
 */
import type { AuthService } from '@/auth/types';
import { DependencyManager } from '@/services/dependencyManager';
import { autoLogin, guest, logOut, syncTokens, updateAuthorisationToken } from './lifecycle';
import { convertGuestToRegisteredUserAction, getInitialAuthTarget } from './navigation';

export const legacyAuth: AuthService = {
  autoLogin,
  checkInGuest: guest,
  logOut,
  syncTokens,
  updateAuthorisationToken,

  getInitialScreen: getInitialAuthTarget,
  // Goes straight to the sign-in screens, since this path skips the welcome screen.
  openSignIn: componentId => convertGuestToRegisteredUserAction({ componentId, showLogin: true }),
  openRegistration(componentId) {
    // Only an explicit `false` sends the user to sign-in instead; an absent setting or missing
    // realm data counts as registration allowed.
    const showLogin = DependencyManager.getRealmData()?.settings.allowSelfRegistration === false;
    convertGuestToRegisteredUserAction({ componentId, showLogin });
  },
};
