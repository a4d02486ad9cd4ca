/*
 * Runs the sign-up form in steps. Each attempt builds a flow in the store under Flows.REGISTER,
 * the form works on it, and session.register gets a callback that replaces this screen with the
 * confirmation. The flow stays in the store when the screen closes, so a later visit can find it
 * again. Only a flow whose countries failed to load is deleted on leaving, and the user can also
 * retry it in place.
 */
import { useEffect, useState } from 'react';
import { areGuestsAllowed } from '@/auth';
import { navigateInAuthFlow, session } from '@/auth/flow';
import { AuthenticationFlow, createRegisterFlow } from '@/components/forms/flow';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { markdownModule } from '@/components/shell/Markdown';
import { LoadError } from '@/components/ui/Lazy';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationContainer } from './AuthenticationContainer';

type Props = ScreenComponentProps<typeof Screens.NEW_REGISTER>;

const deleteFlow = () =>
  getStore().dispatch(AuthenticationActions.deleteFlow({ flowId: Flows.REGISTER }));

/** The flow outlives the screen, but one without countries could never be completed. */
function discardFlowWithoutCountries() {
  if (getStore().getState().authentication.countries.error) deleteFlow();
}

function useLacksRequiredCountries() {
  return useAppSelector(({ authentication }) => {
    // A form without an address, or with an optional country, lacks nothing and gives false. A
    // missing option list and an empty one are treated alike.
    const country = authentication.flows[Flows.REGISTER]?.fields.addressCountryCode;
    return Boolean(country?.required && !country.dropdownOptions?.length);
  });
}

export function Register({ componentId, navigationType, provider }: Props) {
  // Follows the form through onStepChange. The login link, which would replace this screen, is
  // offered at step 0 only.
  const [stepIndex, setStepIndex] = useState(0);
  const [attempt, setAttempt] = useState(0);
  const lacksCountries = useLacksRequiredCountries();

  const createFlow = useStableCallback(() => {
    if (provider) createRegisterFlow(provider, Flows.REGISTER);
  });
  // The old flow has to go before the new attempt builds one under the same id. Counting from 0 to
  // 1 reruns the effect and also changes the form's key, which remounts the form with fresh state.
  const retry = () => {
    deleteFlow();
    setAttempt(attempt + 1);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt builds a new flow
  useEffect(createFlow, [attempt]);
  useOnMount(() => {
    Analytics.manager?.signUpStarted();
    // The consent pop-up at the end would otherwise grow when its texts arrive.
    markdownModule.prefetch();
  });
  // The effect does nothing but return its cleanup. With no dependencies the cleanup runs when the
  // screen unmounts and not on a retry.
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
        key={attempt}
        errorView={lacksCountries && <LoadError onRetry={retry} />}
        componentId={componentId}
        navigationType={navigationType}
        flowId={Flows.REGISTER}
        onSubmit={() => session.register(showConfirmation)}
        onStepChange={setStepIndex}
      />
    </AuthenticationContainer>
  );
}
