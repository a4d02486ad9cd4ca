import { areGuestsAllowed } from '@/auth';
import {
  getPrimaryAuthProvider,
  getValidProviders,
  loginOrNavigateToLinking,
  navigateInAuthFlow,
} from '@/auth/flow';
import {
  AppleOption,
  EmailOption,
  FacebookOption,
  GoogleOption,
  OpenIdOption,
  QiroOption,
} from '@/components/forms/providers';
import { type AuthenticationProvider, AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationContainer } from './AuthenticationContainer';

const { APPLE, FACEBOOK, GOOGLE, ID, OPEN_ID, QIRO } = AuthenticationProviderNames;

const SOCIAL_OPTIONS = { [APPLE]: AppleOption, [FACEBOOK]: FacebookOption, [GOOGLE]: GoogleOption };

function ProviderOption({
  componentId,
  provider,
}: {
  componentId: string;
  provider: AuthenticationProvider;
}) {
  const target = { componentId, passProps: { provider } };
  switch (provider.name) {
    case ID:
      return <EmailOption onPress={() => navigate({ ...target, screen: Screens.NEW_LOGIN })} />;
    case QIRO:
      return (
        <QiroOption onPress={() => navigateInAuthFlow({ ...target, screen: Screens.NEW_LOGIN })} />
      );
    case OPEN_ID:
      return (
        <OpenIdOption
          provider={provider}
          onPress={() =>
            navigateInAuthFlow({ ...target, screen: Screens.NEW_LOGIN_OPEN_ID, type: 'modal' })
          }
        />
      );
    case APPLE:
    case FACEBOOK:
    case GOOGLE: {
      const SocialOption = SOCIAL_OPTIONS[provider.name];
      return (
        <SocialOption
          provider={provider}
          onSignIn={params => loginOrNavigateToLinking(componentId, { provider, params })}
        />
      );
    }
    default:
      return null;
  }
}

/** The choice of sign-in providers. */
export function AuthOptions({ componentId }: ScreenComponentProps<typeof Screens.AUTH_OPTIONS>) {
  const primary = getPrimaryAuthProvider();
  const canSignUp = primary?.name === ID;
  const signUpButton = {
    text: getLabel('signUp'),
    testID: TestIDs.SIGN_UP_BUTTON,
    onPress: () =>
      navigate({ componentId, screen: Screens.NEW_REGISTER, passProps: { provider: primary } }),
  };

  return (
    <AuthenticationContainer
      componentId={componentId}
      headerTitle={getLabel('welcome')}
      headerDescription={getLabel('welcomeDescription')}
      showDivider={canSignUp}
      dividerText={getLabel('orCreateAccount')}
      customCTA={canSignUp ? signUpButton : undefined}
      showCancel={areGuestsAllowed()}
    >
      {getValidProviders().map((provider, index) => (
        <ProviderOption
          // biome-ignore lint/suspicious/noArrayIndexKey: a realm can list a provider name twice
          key={`${provider.name}-${index}`}
          componentId={componentId}
          provider={provider}
        />
      ))}
    </AuthenticationContainer>
  );
}
