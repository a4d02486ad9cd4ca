/*
 * Asks for an e-mail address and requests a password reset for it. A flow under
 * Flows.PASSWORD_RESET holds the form's fields, session.resetPassword submits them, and the
 * callback given to it opens the confirmation with the same provider and reset props.
 */
import { navigateInAuthFlow, session } from '@/auth/flow';
import { AuthenticationFlow, createResetPasswordResetFlow } from '@/components/forms/flow';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { navigation } from '@/platform/navigation';
import { getLabel } from '@/services/translations';
import { Flows } from '@/store/authentication/enumerations';
import { AuthenticationContainer } from './AuthenticationContainer';
import { useTemporaryFlow } from './useTemporaryFlow';

type Props = ScreenComponentProps<typeof Screens.NEW_PASSWORD_RESET>;

export function PasswordReset({
  componentId,
  navigationType,
  provider,
  passwordResetProps,
}: Props) {
  useTemporaryFlow(
    Flows.PASSWORD_RESET,
    flowId => provider && createResetPasswordResetFlow(provider, flowId),
  );

  const showConfirmation = () => {
    // The answer can arrive after the user has left. If the modal is dismissed while the request
    // takes 100 ms, this screen is no longer on top, and without the check the confirmation would
    // open over whatever the user went to.
    if (!navigation.isOnTop(componentId)) return;
    navigateInAuthFlow({
      componentId,
      screen: Screens.NEW_PASSWORD_RESET_CONFIRM,
      passProps: { provider, passwordResetProps },
    });
  };

  return (
    <AuthenticationContainer
      componentId={componentId}
      headerTitle={getLabel('forgotPassword')}
      headerDescription={getLabel('forgottenPasswordEmailRequest')}
    >
      <AuthenticationFlow
        componentId={componentId}
        navigationType={navigationType}
        flowId={Flows.PASSWORD_RESET}
        onSubmit={() => session.resetPassword(showConfirmation)}
      />
    </AuthenticationContainer>
  );
}
