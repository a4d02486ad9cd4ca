import type { AuthService } from '@/auth/types';
import { DependencyManager } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { SessionActions } from '@/store/session/slice';
import { autoLogin, guest, logOut, syncTokens, updateAuthorisationToken } from './lifecycle';
import { convertGuestToRegisteredUserAction, getInitialAuthTarget } from './navigation';

export const legacyAuth: AuthService = {
  autoLogin,
  checkInGuest: guest,
  logOut,
  syncTokens,
  updateAuthorisationToken,
  acceptCookiePolicy() {
    getStore().dispatch(SessionActions.update({ cookiePolicyAgreed: true }));
  },

  getInitialScreen: getInitialAuthTarget,
  openSignIn: componentId => convertGuestToRegisteredUserAction({ componentId, showLogin: true }),
  openRegistration(componentId) {
    const showLogin = DependencyManager.getRealmData()?.settings.allowSelfRegistration === false;
    convertGuestToRegisteredUserAction({ componentId, showLogin });
  },
};
