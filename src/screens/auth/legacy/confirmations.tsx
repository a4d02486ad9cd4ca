/*
 * Holds the two screens that tell the user to check their inbox, one after a password reset and
 * one after a registration. Neither loads or sends anything: each shows a notice and a button to
 * log in.
 */
import { viewAuthFlowAction } from '@/auth/legacy';
import { AuthHeader, MainButton } from '@/components/forms/frame';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { type NavigationProps, navigate } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';

/**
 * The button starts the auth flow by a push, as the login link in the footer does.
 */
export const PasswordResetConfirmScreen = ({ componentId }: NavigationProps) => (
  <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.PASSWORD_RESET_CONFIRM}>
    <AuthHeader
      title={getLabel('checkYourInbox')}
      description={getLabel('resetPasswordInstructions')}
    />
    <MainButton
      text={getLabel('login')}
      onPress={() => viewAuthFlowAction(componentId, true, 'push')}
    />
  </AuthenticationLayout>
);

/**
 * Unlike the reset notice, this one goes straight to the login screen. It passes no provider, so
 * the form there falls back to ID.
 */
export const RegisterConfirmScreen = ({ componentId }: NavigationProps) => (
  <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.REGISTER_CONFIRM}>
    <AuthHeader
      title={getLabel('checkYourInbox')}
      description={getLabel('activateAccountInstructions').toUpperCase()}
      titleTestID={TestIDs.CHECK_EMAIL_TEXT}
    />
    <MainButton
      text={getLabel('login')}
      onPress={() => navigate({ componentId, screen: Screens.LOGIN })}
      testID={TestIDs.NAVIGATE_TO_SIGN_IN_SCREEN}
    />
  </AuthenticationLayout>
);
