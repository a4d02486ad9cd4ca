/*
 * Shows the login form of one provider. The hook gets a builder for the flow, and the form reads
 * the flow with the same id, so the two must agree on Flows.LOGIN. Submitting goes to
 * session.login; the footer offers the password reset, plus sign-up and cancel if the realm allows
 * them.
 */
import { areGuestsAllowed } from '@/auth';
import { session } from '@/auth/flow';
import { useRealm } from '@/components/contexts/RealmContext';
import { AuthenticationFlow, createLoginFlow } from '@/components/forms/flow';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { Flows } from '@/store/authentication/enumerations';
import { AuthenticationContainer } from './AuthenticationContainer';
import { useTemporaryFlow } from './useTemporaryFlow';

type Props = ScreenComponentProps<typeof Screens.NEW_LOGIN>;

export function Login({ componentId, navigationType, provider }: Props) {
  const { settings } = useRealm();
  // Without a provider the builder creates no flow.
  useTemporaryFlow(Flows.LOGIN, flowId => provider && createLoginFlow(provider, flowId));

  // The reset screens get this screen's own id, so that their last button returns here and not to
  // the root.
  return (
    <AuthenticationContainer
      componentId={componentId}
      showLogo
      headerTitle={getLabel('login')}
      passwordResetProps={{
        componentIdToPopTo: componentId,
        passwordResetConfirmButtonLabel: 'login',
      }}
      showRegisterText={settings.allowSelfRegistration}
      showCancel={areGuestsAllowed()}
    >
      <AuthenticationFlow
        componentId={componentId}
        navigationType={navigationType}
        flowId={Flows.LOGIN}
        onSubmit={session.login}
      />
    </AuthenticationContainer>
  );
}
