/*
 * Chooses the screen on which the classic sign-in starts and navigates to it. The choice depends
 * on the realm's settings and authentication providers, which are read anew on each call, and
 * `viewAuthFlowAction` passes the chosen props on to `navigate`.
 */
import { getProvidersInfo } from '@/auth/providers';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation/navigate';
import type { Props } from '@/platform/navigation/types';
import { DependencyManager } from '@/services/dependencyManager';

export { getPrimaryAuthProvider, getProvidersInfo, getValidProviders } from '@/auth/providers';

/** The first screen of the classic sign-in, and what it is given. */
export function getInitialAuthScreen(skipWelcome = false) {
  const realm = DependencyManager.getRealmData();
  // Without realm data there is no welcome screen and the provider list is empty.
  const showWelcomeScreen = realm?.settings.showWelcomeScreen ?? false;
  const { multipleProviders, primaryProvider } = getProvidersInfo(
    realm?.authenticationProviders ?? [],
  );

  // The order is the precedence: welcome, then the choice of providers, then the single provider's
  // screen. With the welcome screen enabled, two providers and `skipWelcome` set, the result is
  // LOGIN_OPTIONS, which is still told that a welcome screen exists.
  const choose = (): { screen: Screens; componentProps?: Props } => {
    if (showWelcomeScreen && !skipWelcome) return { screen: Screens.WELCOME };
    if (multipleProviders) {
      return { screen: Screens.LOGIN_OPTIONS, componentProps: { showWelcomeScreen } };
    }
    if (primaryProvider?.name === AuthenticationProviderNames.OPEN_ID) {
      return { screen: Screens.LOGIN_OPEN_ID, componentProps: { provider: primaryProvider } };
    }
    return { screen: Screens.LOGIN, componentProps: { provider: primaryProvider?.name } };
  };
  return { ...choose(), multipleProviders, primaryProvider, showWelcomeScreen };
}

export function viewAuthFlowAction(
  componentId: string,
  skipWelcome: boolean,
  type: 'push' | 'modal',
) {
  const { screen, componentProps } = getInitialAuthScreen(skipWelcome);
  navigate({ componentId, screen, passProps: componentProps, type });
}
