import type { ScreenTarget } from '@/navigation/screenProps';
import { SupportedFeatures } from '@/services/features';
import { AuthenticationManager } from '@/services/session';
import * as session from './flow';
import * as authFlow from './flow/authFlow';
import * as LegacyAuthService from './legacy';
import * as legacyAuthFlow from './legacy/authFlow';

const isFlowBased = () => SupportedFeatures.config.enableNewAuthflow;

/** Signing in and out in the generation that is switched on. */
export const autoLogin = () =>
  isFlowBased() ? session.autoLogin() : LegacyAuthService.autoLogin();

export const logOut = () => (isFlowBased() ? session.logout() : LegacyAuthService.logOut());

/** Lets the session in the store have the tokens that the device holds. */
export async function followTokens() {
  const { tokens, isLoggedIn } = await AuthenticationManager.getState();
  if (!isLoggedIn) return;
  if (isFlowBased()) await AuthenticationManager.updateTokens({ tokens, updateStore: true });
  else LegacyAuthService.followTokens(tokens);
}

/** Where the realm is open to guests. Rejects when the backend does not take one. */
export const checkInGuest = () =>
  isFlowBased() ? session.loginAsGuest() : LegacyAuthService.guest();

export function getInitialAuthScreen(): ScreenTarget {
  if (isFlowBased()) {
    const { screen, provider } = authFlow.getInitialAuthScreen();
    return { screen, passProps: { provider } };
  }
  return legacyAuthFlow.getInitialAuthTarget();
}
