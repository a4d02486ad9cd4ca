/*
 * Lists the ways to sign in that the realm offers, one row for each provider, with a sign-up
 * button below when self-registration is on. A row either opens the login screen with its
 * provider's name or renders a component that handles the sign-in itself.
 */
import { useState } from 'react';
import { getProvidersInfo, orderLegacyProviders } from '@/auth/providers';
import { useRealm } from '@/components/contexts/RealmContext';
import { AuthHeader, FooterDivider, MainButton } from '@/components/forms/frame';
import { EmailButton, LoginOption, QiroButton } from '@/components/forms/providers';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper, navigate, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';
import { BackLink } from './BackLink';
import { AuthenticationProviders } from './providers';
import type { ProviderProps } from './providers/types';

const { ID, QIRO, RUSK } = AuthenticationProviderNames;

export function LoginOptions({
  componentId,
  navigationType,
  showWelcomeScreen,
}: ScreenComponentProps<typeof Screens.LOGIN_OPTIONS>) {
  const { authenticationProviders, settings } = useRealm();
  // The initializer runs once per mount, so the rows keep their order and number even if the realm
  // changes while the screen is open.
  const [providers] = useState(() =>
    orderLegacyProviders(getProvidersInfo(authenticationProviders).providers),
  );

  // The back link needs both a welcome screen and a push, because otherwise there is no welcome
  // screen beneath to pop to. Row keys join the name and the OpenID client name, since several
  // providers can share one name.
  return (
    <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.LOGIN_OPTIONS}>
      <AuthHeader title={getLabel('welcome')} description={getLabel('welcomeDescription')} />
      {showWelcomeScreen && navigationType === 'push' && (
        <BackLink iconSize={14} onPress={() => NavigationWrapper.pop(componentId)} />
      )}
      {providers.map(provider => (
        <ProviderRow
          key={`${provider.name} ${provider.openIdClientName}`}
          componentId={componentId}
          provider={provider}
        />
      ))}
      {settings.allowSelfRegistration && (
        <>
          <FooterDivider text={getLabel('orCreateAccount')} />
          <MainButton
            text={getLabel('signUp')}
            onPress={() => navigate({ componentId, screen: Screens.REGISTER })}
            testID={TestIDs.SIGN_UP_BUTTON}
          />
        </>
      )}
    </AuthenticationLayout>
  );
}

function ProviderRow({ componentId, provider }: ProviderProps) {
  const { name } = provider;
  // The login screen picks its form by this name.
  const openForm = () =>
    navigate({ componentId, screen: Screens.LOGIN, passProps: { provider: name } });

  // These three names must be caught before the lookup below, because their forms belong on the
  // login screen and the list shows just a button for them.
  if (name === ID) return <EmailButton onPress={openForm} />;
  if (name === QIRO) return <QiroButton onPress={openForm} />;
  if (name === RUSK) return <LoginOption text={getLabel('continueWithRusk')} onPress={openForm} />;
  const Provider = AuthenticationProviders[name];
  // A provider without a component renders nothing.
  return Provider && <Provider componentId={componentId} provider={provider} />;
}
