/*
 * Greets the user and leads into sign-up or login. The realm's allowSelfRegistration setting
 * decides both the button's label and the extra login link: when it is off, the button itself is
 * labelled for login and the link is left out.
 */
import { areGuestsAllowed } from '@/auth';
import { getInitialProviderScreen, navigateInAuthFlow } from '@/auth/flow';
import { useRealm } from '@/components/contexts/RealmContext';
import { WelcomeText } from '@/components/forms/frame';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationContainer } from './AuthenticationContainer';

export function Welcome({
  componentId,
  provider,
}: ScreenComponentProps<typeof Screens.NEW_WELCOME>) {
  const { allowSelfRegistration } = useRealm().settings;
  const start = () => {
    // The target screen is looked up on each press, and it replaces the greeting, so going back
    // does not return here.
    const { screen } = getInitialProviderScreen(true);
    navigateInAuthFlow({ componentId, type: 'replace', screen, passProps: { provider } });
  };

  return (
    <AuthenticationContainer
      componentId={componentId}
      isWelcomeScreen
      customCTA={{
        text: getLabel(allowSelfRegistration ? 'signUpNow' : 'login'),
        onPress: start,
        testID: TestIDs.WELCOME_BUTTON,
      }}
      showLoginText={allowSelfRegistration}
      showCancel={areGuestsAllowed()}
    >
      <WelcomeText />
    </AuthenticationContainer>
  );
}
