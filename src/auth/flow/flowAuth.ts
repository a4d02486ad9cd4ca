import { updateTokens } from '@/auth/storedTokens';
import type { AuthService } from '@/auth/types';
import { autoLogin, loginAsGuest, logout, updateAuthorisationToken } from './lifecycle';
import { getInitialAuthScreen, navigateToInitialAuthScreen } from './navigation';

export const flowAuth: AuthService = {
  autoLogin,
  checkInGuest: loginAsGuest,
  logOut: logout,
  syncTokens: tokens => updateTokens({ tokens, updateStore: true }),
  updateAuthorisationToken,

  getInitialScreen() {
    const { screen, provider } = getInitialAuthScreen();
    return { screen, passProps: { provider } };
  },
  openSignIn: componentId => navigateToInitialAuthScreen({ componentId }),
  openRegistration: componentId => navigateToInitialAuthScreen({ componentId, isRegister: true }),
};
