/*
 * Renders one sign-in row for each valid provider that has a row component, inside the shared
 * frame. The provider's name picks the component from a lookup table, and the row does the signing
 * in or the navigation itself. The footer gets a divider and a sign-up button only when the
 * primary provider is the ID one, and a cancel link only when guests are allowed.
 */
import { areGuestsAllowed } from '@/auth';
import { getPrimaryAuthProvider, getValidProviders } from '@/auth/flow';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationContainer } from './AuthenticationContainer';
import { ProviderOptions } from './ProviderOptions';

/** The choice of sign-in providers. */
export function AuthOptions({ componentId }: ScreenComponentProps<typeof Screens.AUTH_OPTIONS>) {
  const primary = getPrimaryAuthProvider();
  // With GOOGLE as the primary provider, for example, both the divider and the sign-up button are
  // left out.
  const canSignUp = primary?.name === AuthenticationProviderNames.ID;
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
      {getValidProviders().map((provider, index) => {
        // The table is partial: a name without an entry gives undefined, and the check below then
        // skips the row instead of rendering an undefined component.
        const Option = ProviderOptions[provider.name];
        // A realm can list a provider name twice.
        const key = `${provider.name}-${index}`;
        return Option && <Option key={key} componentId={componentId} provider={provider} />;
      })}
    </AuthenticationContainer>
  );
}
