/*
 * Registers an account through the form container and decides what follows. If the realm requires
 * confirmation, the user is sent to a screen that says so. Otherwise the response carries tokens,
 * and the user is logged in at once. The screen also tracks the signup events and passes section
 * changes on to the store.
 */
import { tokensResponseSchema } from '@/api/authentication';
import { getPrimaryAuthProvider, LegacyAuthService } from '@/auth/legacy';
import { handleRegistrationSuccess } from '@/auth/pushPermission';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useOnMount } from '@/components/hooks/useOnMount';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { type NavigationProps, navigate } from '@/navigation';
import { navigation } from '@/platform/navigation';
import { callErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getErrorFields } from '@/services/summarizeError';
import { getLabel } from '@/services/translations';
import { useAppDispatch } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import type { FormRequestBody } from '@/store/legacyForm/types';
import * as s from '@/utils/schema';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';
import { FormContainer } from './form';

const { SignupEvents } = AnalyticsEvents;

/**
 * The second argument differs from the login screens, which report under 'authentication'.
 */
function onError(error: unknown) {
  callErrorAlert(error, 'register');
  Analytics.track(SignupEvents.FORM_ERROR, { error: getErrorFields(error) });
}

export function RegisterContainer({ componentId }: NavigationProps) {
  const dispatch = useAppDispatch();
  const { authenticationProviders, settings } = useRealm();
  const primaryName = getPrimaryAuthProvider(authenticationProviders)?.name;
  // ID counts as the default and is dropped: it turns into undefined for analytics and an empty
  // string in the request. Any other primary provider goes by its name.
  const provider = primaryName === AuthenticationProviderNames.ID ? undefined : primaryName;

  useBackHandler(componentId);
  // The manager can be absent, in which case the start isn't tracked.
  useOnMount(() => Analytics.manager?.signUpStarted());

  function onSubmit(body: FormRequestBody) {
    Analytics.track(SignupEvents.FORM_SUBMITTED, { provider });
    return LegacyAuthService.registerProvider(body, provider ?? '');
  }

  async function onSuccess(body: unknown) {
    // Tracked before the branches below, so a signup counts even if the user has left the screen
    // or the login that follows fails.
    Analytics.track(SignupEvents.SIGNUP_COMPLETED, { provider });
    if (settings.requiresConfirmation) {
      // The account exists by now, so leaving early costs the user nothing but the notice.
      if (!navigation.isOnTop(componentId)) return;
      // The screen just shows a notice, so it may open without a connection.
      navigate({ componentId, screen: Screens.REGISTER_CONFIRM, canNavigateWhileOffline: true });
      return;
    }
    // The body is read on this branch alone, as a signup awaiting confirmation doesn't log in
    // here.
    const tokens = s.parse(tokensResponseSchema, body, 'registration');
    await LegacyAuthService.onLoginSuccess({ tokens, shouldShowSplashScreen: true });
    // Must wait for the login above. If that throws, this step is skipped.
    handleRegistrationSuccess();
  }

  function onSectionNavigate(sectionNumber: number) {
    // Comes before the dispatch, because it has to be set up before the layout change it animates.
    animateNextLayout();
    dispatch(FormActions.setActiveSectionNumber(sectionNumber));
  }

  return (
    <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.REGISTER}>
      <FormContainer
        isRegister
        componentId={componentId}
        buttonText={getLabel('signUpNow')}
        signupWithConsent={settings.signUpWithConsent}
        onSubmit={onSubmit}
        onSuccess={onSuccess}
        onError={onError}
        onSectionNavigate={onSectionNavigate}
      />
    </AuthenticationLayout>
  );
}
