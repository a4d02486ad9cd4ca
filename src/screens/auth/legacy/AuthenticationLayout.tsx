/*
 * Draws the common frame of the legacy sign-in screens and builds the footer under their content.
 * A screen passes its path, and the footer weighs it against the realm settings, the provider and
 * whether guests are allowed to decide which links appear. The links open other screens or close
 * the modal, while the account link path gets a button that signs in without linking.
 */
import type { ReactNode } from 'react';
import type { LegacyAccountLink } from '@/api/legacyAuth';
import { areGuestsAllowed } from '@/auth';
import { LegacyAuthService, viewAuthFlowAction } from '@/auth/legacy';
import { useRealm } from '@/components/contexts/RealmContext';
import {
  AuthFrame,
  CancelLink,
  FooterDivider,
  ForgotPasswordLink,
  LoginLink,
  MainButton,
  SignUpLink,
} from '@/components/forms/frame';
import { useAsyncPress } from '@/components/hooks/useAsyncPress';
import { useOnMount } from '@/components/hooks/useOnMount';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { dismissModal, NavigationState, navigate, realLockToPortrait } from '@/navigation';
import { callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import type { ValueOf } from '@/utils/valueOf';

/** The screens that the layout frames. Each has a footer of its own. */
export const LOGIN_PATHS = {
  ACCOUNT_LINK: 'accountLink',
  LOGIN: 'login',
  LOGIN_OPTIONS: 'loginOptions',
  PASSWORD_RESET: 'passwordReset',
  PASSWORD_RESET_CONFIRM: 'passwordResetConfirm',
  REGISTER: 'register',
  REGISTER_CONFIRM: 'registerConfirm',
  WELCOME: 'welcome',
} as const;

/**
 * The two confirm paths are left out because the footer has no case for them.
 */
const { ACCOUNT_LINK, LOGIN, LOGIN_OPTIONS, PASSWORD_RESET, REGISTER, WELCOME } = LOGIN_PATHS;

interface Props {
  componentId: string;
  path: ValueOf<typeof LOGIN_PATHS>;
  /**
   * Set by the login screen. It can hide the password and sign-up links.
   */
  provider?: AuthenticationProviderNames;
  /**
   * Read on the account link path alone, where the skip button signs in with it.
   */
  accountLink?: LegacyAccountLink;
}

/** The frame of every legacy sign-in screen, with the links that lead from one to another. */
export function AuthenticationLayout({ children, ...props }: Props & { children: ReactNode }) {
  // The lock is requested once per mount. A tablet keeps its orientation.
  useOnMount(() => {
    if (!isTablet) realLockToPortrait();
  });
  return (
    <AuthFrame
      isWelcome={props.path === WELCOME}
      hasMaxWidth={props.path === LOGIN_PATHS.PASSWORD_RESET_CONFIRM}
      footer={<Footer {...props} />}
    >
      {children}
    </AuthFrame>
  );
}

function Footer({ componentId, path, provider, accountLink }: Props) {
  const { allowSelfRegistration, showWelcomeScreen } = useRealm().settings;
  // Accounts of this provider are created and recovered elsewhere.
  const isQiro = provider === AuthenticationProviderNames.QIRO;

  // The account link screen passes no provider, so its link is always there.
  const hasForgotPassword = !isQiro && (path === LOGIN || path === ACCOUNT_LINK);
  // On the welcome screen the main button signs up when self-registration is on, so login needs a
  // link. When it is off, the main button itself leads to login and a link would repeat it.
  const hasLogin =
    path === PASSWORD_RESET || path === REGISTER || (path === WELCOME && allowSelfRegistration);
  // The options screen drops this link in realms with a welcome screen, whose main button already
  // leads to registration.
  const hasSignUp =
    allowSelfRegistration &&
    !isQiro &&
    (path === LOGIN || (path === LOGIN_OPTIONS && !showWelcomeScreen));
  // The account link screen offers the skip button in place of cancel.
  const hasCancel = areGuestsAllowed() && path !== ACCOUNT_LINK;

  const navigateToPasswordReset = () => navigate({ componentId, screen: Screens.PASSWORD_RESET });
  const navigateToLogin = () => viewAuthFlowAction(componentId, true, 'push');
  const navigateToRegister = () => navigate({ componentId, screen: Screens.REGISTER });
  const close = () => {
    NavigationState.resetAppStartCb();
    dismissModal(componentId);
  };

  // The text and the target of the welcome button both hang on allowSelfRegistration, so change
  // them together.
  return (
    <>
      {path === WELCOME && (
        <MainButton
          text={getLabel(allowSelfRegistration ? 'signUpNow' : 'login')}
          onPress={allowSelfRegistration ? navigateToRegister : navigateToLogin}
          testID={TestIDs.NAVIGATE_TO_SIGN_UP_SCREEN}
        />
      )}
      {hasForgotPassword && <ForgotPasswordLink onPress={navigateToPasswordReset} />}
      {hasLogin && <LoginLink onPress={navigateToLogin} />}
      {hasSignUp && <SignUpLink onPress={navigateToRegister} />}
      {hasCancel && <CancelLink onPress={close} />}
      {path === ACCOUNT_LINK && <SkipAccountLink accountLink={accountLink} />}
    </>
  );
}

/** Signs in with the social account alone. */
function SkipAccountLink({ accountLink }: Pick<Props, 'accountLink'>) {
  const skipAccountLink = useAsyncPress(async () => {
    try {
      // The prop is optional, so its absence is thrown inside the try block and ends in the same
      // alert as a failed login.
      if (!accountLink) throw new Error('AccountLink object is missing');
      // socialLogin returns a function, and the second pair of brackets runs it. Without them the
      // await would get the function itself and no login would start.
      await LegacyAuthService.socialLogin(accountLink)();
    } catch (error) {
      callErrorAlert(error, 'authentication');
    }
  });
  return (
    <>
      <FooterDivider />
      <MainButton
        text={getLabel('skipThisStep')}
        loading={skipAccountLink.isLoading}
        onPress={skipAccountLink.onPress}
        testID={TestIDs.SKIP_ACCOUNT_LINK}
      />
    </>
  );
}
