/*
 * Decides where the legacy sign-in starts and opens it, either pushed or as a modal.
 * `getInitialAuthTarget` holds the decision, and the other functions reshape its result or
 * navigate to it. The realm is read anew on each call, so a changed configuration takes effect the
 * next time.
 */
import { getProvidersInfo } from '@/auth/providers';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation/navigate';
import type { ScreenTarget } from '@/navigation/screenProps';
import { DependencyManager } from '@/services/dependencyManager';

export { getPrimaryAuthProvider, getProvidersInfo, getValidProviders } from '@/auth/providers';

function getSignInOptions() {
  const realm = DependencyManager.getRealmData();
  const { multipleProviders, primaryProvider } = getProvidersInfo(
    realm?.authenticationProviders ?? [],
  );
  const showWelcomeScreen = realm?.settings.showWelcomeScreen ?? false;
  return { multipleProviders, primaryProvider, showWelcomeScreen };
}

/** The first screen of the legacy sign-in, with its props. */
export function getInitialAuthTarget(skipWelcome = false): ScreenTarget {
  // The first match wins: welcome, several providers, OpenID, then the plain login. OpenID gets
  // the whole provider object, the plain login only its name.
  const { multipleProviders, primaryProvider, showWelcomeScreen } = getSignInOptions();
  if (showWelcomeScreen && !skipWelcome) return { screen: Screens.WELCOME };
  if (multipleProviders) return { screen: Screens.LOGIN_OPTIONS, passProps: { showWelcomeScreen } };
  if (primaryProvider?.name === AuthenticationProviderNames.OPEN_ID) {
    return { screen: Screens.LOGIN_OPEN_ID, passProps: { provider: primaryProvider } };
  }
  return { screen: Screens.LOGIN, passProps: { provider: primaryProvider?.name } };
}

/**
 * Returns the same target with the props under another key, together with the options it was
 * chosen from.
 */
export function getInitialAuthScreen(skipWelcome = false) {
  const { screen, passProps } = getInitialAuthTarget(skipWelcome);
  return { screen, componentProps: passProps, ...getSignInOptions() };
}

export function viewAuthFlowAction(
  componentId: string,
  skipWelcome: boolean,
  type: 'push' | 'modal',
) {
  navigate({ ...getInitialAuthTarget(skipWelcome), componentId, type });
}

/** Opens sign-in or registration as a modal. */
export function convertGuestToRegisteredUserAction({
  componentId,
  showLogin,
}: {
  componentId: string;
  showLogin: boolean;
}) {
  if (showLogin) {
    // `true` skips the welcome screen even where the realm enables it.
    viewAuthFlowAction(componentId, true, 'modal');
    return;
  }
  // With several providers, registration also begins with the choice of one; REGISTER is opened
  // directly only otherwise.
  const screen = getSignInOptions().multipleProviders ? Screens.LOGIN_OPTIONS : Screens.REGISTER;
  navigate({ componentId, screen, type: 'modal' });
}
