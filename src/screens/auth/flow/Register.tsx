import { useEffect, useState } from 'react';
import { areGuestsAllowed } from '@/auth';
import { navigateInAuthFlow, register } from '@/auth/flow';
import { AuthenticationFlow, createRegisterFlow } from '@/components/forms/flow';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';
import { AuthenticationContainer } from './AuthenticationContainer';

type Props = ScreenComponentProps<typeof Screens.NEW_REGISTER>;

/** The flow outlives the screen, but one without countries could never be completed. */
function discardFlowWithoutCountries() {
  const { dispatch, getState } = getStore();
  if (!getState().authentication.countries.error) return;
  dispatch(AuthenticationActions.deleteFlow({ flowId: Flows.REGISTER }));
}

export function Register({ componentId, navigationType, provider }: Props) {
  const [stepIndex, setStepIndex] = useState(0);
  useOnMount(() => {
    if (provider) createRegisterFlow(provider, Flows.REGISTER);
    Analytics.manager?.signUpStarted();
  });
  useEffect(() => discardFlowWithoutCountries, []);

  const showConfirmation = () =>
    navigateInAuthFlow({
      componentId,
      type: 'replace',
      screen: Screens.NEW_REGISTER_CONFIRM,
      passProps: { provider },
    });

  return (
    <AuthenticationContainer
      componentId={componentId}
      headerTitle={getLabel('signUp')}
      showLoginText={stepIndex === 0}
      showCancel={areGuestsAllowed()}
    >
      <AuthenticationFlow
        componentId={componentId}
        navigationType={navigationType}
        flowId={Flows.REGISTER}
        onSubmit={() => register(showConfirmation)}
        onStepChange={setStepIndex}
      />
    </AuthenticationContainer>
  );
}
