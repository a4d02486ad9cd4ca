import { CONSENT_POPUP_OPTIONS } from '@/auth/consentPopUp';
import * as anyProviders from '@/auth/providers';
import { type AuthenticationProvider, AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { NavigationWrapper } from '@/navigation/NavigationWrapper';
import { coreNavigate, navigate } from '@/navigation/navigate';
import { SHOW_MODAL_ANIMATION } from '@/navigation/presets';
import type { ScreenTarget } from '@/navigation/screenProps';
import type { ComponentLayout } from '@/platform/navigation/types';
import { DependencyManager } from '@/services/dependencyManager';

const { ID, QIRO, APPLE, FACEBOOK, GOOGLE, OPEN_ID } = AuthenticationProviderNames;
/** What this generation can sign in with, as it is offered. */
const ORDER: AuthenticationProviderNames[] = [ID, QIRO, APPLE, FACEBOOK, GOOGLE, OPEN_ID];

const realmProviders = () => DependencyManager.getRealmData()?.authenticationProviders ?? [];

export function getProvidersInfo(): anyProviders.ProvidersInfo {
  const found = anyProviders.getProvidersInfo(realmProviders());
  const providers = ORDER.flatMap(offered =>
    found.providers.filter(({ name }) => name === offered),
  );
  return { ...found, providers, multipleProviders: providers.length > 1 };
}

export const getValidProviders = () => getProvidersInfo().providers;
export const getPrimaryAuthProvider = () => getProvidersInfo().primaryProvider;

export const getProviderByName = (name: string) =>
  realmProviders().find(provider => provider.name === name);

export const getProviderField = (
  name: string,
  fieldName: string,
): Partial<AuthenticationProvider['fields'][number]> =>
  getProviderByName(name)?.fields.find(field => field.fieldName === fieldName) ?? {};

/** Where a user chooses how to sign in or, with one way only, does so. */
export function getInitialProviderScreen(isRegister = false) {
  const { multipleProviders, primaryProvider: provider } = getProvidersInfo();
  const canRegister = DependencyManager.getRealmData()?.settings.allowSelfRegistration;

  const choose = () => {
    if (multipleProviders) return Screens.AUTH_OPTIONS;
    if (provider?.name === OPEN_ID) return Screens.NEW_LOGIN_OPEN_ID;
    if (isRegister && canRegister && provider?.name === ID) return Screens.NEW_REGISTER;
    return Screens.NEW_LOGIN;
  };
  return { screen: choose(), provider };
}

/** The first screen of all for who is not signed in. */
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

type Move = ScreenTarget & {
  componentId: string;
  /** "replace" leaves no way back but to the choice of providers. */
  type?: 'push' | 'modal' | 'replace';
};

export function navigateInAuthFlow({ componentId, type = 'push', ...target }: Move) {
  if (type !== 'replace') {
    navigate({ ...target, componentId, type, options: { animations: SHOW_MODAL_ANIMATION } });
    return;
  }
  const { screen, passProps } = target;
  const entry = (name: Screens, navigationType: 'push' | 'modal'): ComponentLayout => ({
    component: {
      name,
      passProps: { ...passProps, navigationType },
      options: { topBar: { backButton: { visible: false } } },
    },
  });
  const { AUTH_OPTIONS } = Screens;
  const hasChoice = getInitialProviderScreen().screen === AUTH_OPTIONS;
  NavigationWrapper.setStackRoot(
    componentId,
    hasChoice ? [entry(AUTH_OPTIONS, 'modal'), entry(screen, 'push')] : [entry(screen, 'modal')],
  );
}

export function showConsentPopUp(onSubmit: () => void) {
  coreNavigate({
    componentId: '',
    screen: Screens.NEW_CONSENT_POPUP,
    type: 'modal',
    passProps: { onSubmit },
    options: CONSENT_POPUP_OPTIONS,
  });
}
