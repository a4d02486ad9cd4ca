/*
 * Renders the lower part of an auth screen, where each button or link appears only when its prop
 * asks for it. The links to the password reset, sign-up and login pass on the realm's primary
 * provider, read at each render, and not the provider that the screen itself was opened with. The
 * main button is left entirely to the caller, which supplies its text and action.
 */
import { Keyboard } from 'react-native';
import { getLoginScreen, getPrimaryAuthProvider, navigateInAuthFlow } from '@/auth/flow';
import {
  CancelLink,
  FooterDivider,
  ForgotPasswordLink,
  LoginLink,
  MainButton,
  SignUpLink,
} from '@/components/forms/frame';
import { Screens } from '@/config/screens';
import { dismissModal, NavigationState, type PasswordResetProps } from '@/navigation';

export interface FooterProps {
  componentId: string;
  showDivider?: boolean;
  dividerText?: string;
  /** The main button. */
  customCTA?: { text: string; onPress: () => void; testID?: string; isLoading?: boolean };
  /** Adds the forgot-password link. */
  passwordResetProps?: PasswordResetProps;
  showRegisterText?: boolean;
  /** Ignored when `showRegisterText` is set. */
  showLoginText?: boolean;
  showCancel?: boolean;
}

export function AuthenticationFooter({
  componentId,
  customCTA,
  passwordResetProps,
  ...props
}: FooterProps) {
  const provider = getPrimaryAuthProvider();

  // The reset props travel on unchanged, because the last reset screen takes its button label and
  // the screen to pop back to from them.
  const resetPassword = () =>
    navigateInAuthFlow({
      componentId,
      screen: Screens.NEW_PASSWORD_RESET,
      passProps: { provider, passwordResetProps },
    });
  // Replacing the screen keeps login and sign-up from piling up on the stack when the user
  // switches between them several times.
  const switchTo = (screen: ReturnType<typeof getLoginScreen> | typeof Screens.NEW_REGISTER) =>
    navigateInAuthFlow({ componentId, type: 'replace', screen, passProps: { provider } });
  const cancel = () => {
    // The action that required the sign-in must not run after a later one.
    NavigationState.resetAppStartCb();
    dismissModal(componentId);
    Keyboard.dismiss();
  };

  return (
    <>
      {props.showDivider && <FooterDivider text={props.dividerText} />}
      {customCTA && (
        <MainButton
          text={customCTA.text}
          onPress={customCTA.onPress}
          loading={customCTA.isLoading}
          testID={customCTA.testID}
        />
      )}
      {passwordResetProps && <ForgotPasswordLink onPress={resetPassword} />}
      {props.showRegisterText ? (
        <SignUpLink onPress={() => switchTo(Screens.NEW_REGISTER)} />
      ) : (
        props.showLoginText && <LoginLink onPress={() => switchTo(getLoginScreen())} />
      )}
      {props.showCancel && <CancelLink onPress={cancel} />}
    </>
  );
}
