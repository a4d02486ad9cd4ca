/*
 * Lets a user request a password reset and then shows the confirmation screen. The form container
 * loads and submits the form, and calls the handlers here to send the request, to move on or to
 * report an error. Each stage is tracked for analytics.
 */
import { LegacyAuthService } from '@/auth/legacy';
import { AuthHeader } from '@/components/forms/frame';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useOnMount } from '@/components/hooks/useOnMount';
import { getRealmConfig } from '@/config/build';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { type NavigationProps, navigate } from '@/navigation';
import { navigation } from '@/platform/navigation';
import { callErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getErrorFields } from '@/services/summarizeError';
import { getLabel } from '@/services/translations';
import type { FormRequestBody } from '@/store/legacyForm/types';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';
import { FormContainer } from './form';
import { useEnvironmentSwitch } from './useEnvironmentSwitch';

const { LoginEvents } = AnalyticsEvents;

/**
 * Read once when the module loads. A config without this entry falls back to 'id', and the same
 * value goes to both the request and the analytics.
 */
const { passwordResetProvider: provider = 'id' } = getRealmConfig();

/**
 * The event is tracked before the request starts, so attempts that fail are counted too.
 */
function onSubmit({ id }: FormRequestBody) {
  Analytics.track(LoginEvents.FORGOTTEN_PASSWORD_SUBMITTED, { provider });
  return LegacyAuthService.resetPassword({ provider, id: String(id) });
}

/**
 * The alert gets the error itself, while analytics gets the fields taken from it.
 */
function onError(error: unknown) {
  callErrorAlert(error, 'authentication');
  Analytics.track(LoginEvents.FORGOTTEN_PASSWORD_ERROR, { error: getErrorFields(error) });
}

export function PasswordResetScreen({ componentId }: NavigationProps) {
  useBackHandler(componentId);
  useOnMount(() => Analytics.track(LoginEvents.FORGOTTEN_PASSWORD, { provider }));
  useEnvironmentSwitch(componentId);
  const showConfirmation = () => {
    // The user may have left while the request was running. Without this check the confirmation
    // would open over whatever screen is on top now.
    if (!navigation.isOnTop(componentId)) return;
    navigate({ componentId, screen: Screens.PASSWORD_RESET_CONFIRM });
  };

  return (
    <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.PASSWORD_RESET}>
      <AuthHeader title={getLabel('forgotPassword')} titleTestID={TestIDs.FORGOT_PASSWORD_TEXT} />
      <FormContainer
        isReset
        componentId={componentId}
        buttonText={getLabel('submit')}
        onSubmit={onSubmit}
        onSuccess={showConfirmation}
        onError={onError}
      />
    </AuthenticationLayout>
  );
}
