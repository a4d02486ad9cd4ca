import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { NavigationWrapper } from '@/navigation/NavigationWrapper';
import { navigate } from '@/navigation/navigate';
import { SHOW_MODAL_ANIMATION } from '@/navigation/presets';
import type { ScreenTarget } from '@/navigation/screenProps';
import type { ComponentLayout } from '@/platform/navigation/types';
import { DependencyManager } from '@/services/dependencyManager';
import { getPrimaryAuthProvider, getProvidersInfo } from './realmProviders';

const { ID, APPLE, FACEBOOK, GOOGLE, OPEN_ID } = AuthenticationProviderNames;

/** The screen on which the user signs in with the realm's primary provider. */
export function getLoginScreen() {
  switch (getPrimaryAuthProvider()?.name) {
    case APPLE:
    case FACEBOOK:
    case GOOGLE:
      // These have no form, only a button in the provider list.
      return Screens.AUTH_OPTIONS;
    case OPEN_ID:
      return Screens.NEW_LOGIN_OPEN_ID;
    default:
      return Screens.NEW_LOGIN;
  }
}

/** The provider list or, when there is only one provider, its own screen. */
export function getInitialProviderScreen(isRegister = false) {
  const { multipleProviders, primaryProvider: provider } = getProvidersInfo();
  const canRegister = DependencyManager.getRealmData()?.settings.allowSelfRegistration;

  const getScreen = () => {
    if (multipleProviders) return Screens.AUTH_OPTIONS;
    if (isRegister && canRegister && provider?.name === ID) return Screens.NEW_REGISTER;
    return getLoginScreen();
  };
  return { screen: getScreen(), provider };
}

/** The first screen for a signed-out user. */
export function getInitialAuthScreen(isRegister = false) {
  const { screen, provider } = getInitialProviderScreen(isRegister);
  const { showWelcomeScreen } = DependencyManager.getRealmData()?.settings ?? {};
  return { screen: showWelcomeScreen ? Screens.NEW_WELCOME : screen, provider };
}

export function navigateToInitialAuthScreen({
  componentId,
  isRegister,
}: {
  componentId: string;
  isRegister?: boolean;
}) {
  const { screen, provider } = getInitialProviderScreen(isRegister);
  const passProps = screen === Screens.AUTH_OPTIONS ? { isRegister } : { isRegister, provider };
  navigate({ componentId, screen, type: 'modal', passProps });
}

type AuthNavigation = ScreenTarget & {
  componentId: string;
  /** "replace" clears the stack, except for the provider list. */
  type?: 'push' | 'modal' | 'replace';
};

export function navigateInAuthFlow({ componentId, type = 'push', ...target }: AuthNavigation) {
  if (type !== 'replace') {
    navigate({ ...target, componentId, type, options: { animations: SHOW_MODAL_ANIMATION } });
    return;
  }
  const { screen, passProps } = target;
  const toLayout = (name: Screens, navigationType: 'push' | 'modal'): ComponentLayout => ({
    component: {
      name,
      passProps: { ...passProps, navigationType },
      options: { topBar: { backButton: { visible: false } } },
    },
  });
  const { AUTH_OPTIONS } = Screens;
  const hasProviderList = getInitialProviderScreen().screen === AUTH_OPTIONS;
  NavigationWrapper.setStackRoot(
    componentId,
    hasProviderList && screen !== AUTH_OPTIONS
      ? [toLayout(AUTH_OPTIONS, 'modal'), toLayout(screen, 'push')]
      : [toLayout(screen, 'modal')],
  );
}
