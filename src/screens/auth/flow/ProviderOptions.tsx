/*
 * Maps provider names to the rows of the options screen. The ID, Qiro and OpenID rows only
 * navigate to a further screen and pass their provider along. The Apple, Facebook and Google rows
 * sign in on the spot: their button gets one function that obtains the parameters and another that
 * hands these to the session.
 */
import type { ComponentType } from 'react';
import { AuthApi, type SocialLoginParams } from '@/api/socialSignIn';
import { navigateInAuthFlow, session } from '@/auth/flow';
import {
  AppleButton,
  EmailButton,
  FacebookButton,
  GoogleButton,
  OpenIdButton,
  QiroButton,
} from '@/components/forms/providers';
import { type AuthenticationProvider, AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { isAndroid } from '@/services/utilities';

interface Props {
  componentId: string;
  provider: AuthenticationProvider;
}

const EmailProviderOption = ({ componentId, provider }: Props) => (
  <EmailButton
    onPress={() => navigate({ componentId, screen: Screens.NEW_LOGIN, passProps: { provider } })}
  />
);

const QiroProviderOption = ({ componentId, provider }: Props) => (
  <QiroButton
    onPress={() =>
      navigateInAuthFlow({ componentId, screen: Screens.NEW_LOGIN, passProps: { provider } })
    }
  />
);

/**
 * Opens the browser sign-in as a modal, unlike the e-mail and Qiro rows, which give no type.
 */
const OpenIdProviderOption = ({ componentId, provider }: Props) => (
  <OpenIdButton
    provider={provider}
    onPress={() =>
      navigateInAuthFlow({
        componentId,
        screen: Screens.NEW_LOGIN_OPEN_ID,
        type: 'modal',
        passProps: { provider },
      })
    }
  />
);

/**
 * Takes the row's props first and returns the handler for the sign-in parameters, so the three
 * social rows share one way into the session. The row's screen is where a move to account linking
 * starts from.
 */
const loginOrLink =
  ({ componentId, provider }: Props) =>
  (params: SocialLoginParams) =>
    session.loginOrNavigateToLinking(componentId, { provider, params });

/**
 * Android's call needs the provider from the realm, while the iOS one takes no argument; both
 * results then pass the same check.
 */
function AppleProviderOption(props: Props) {
  async function signIn() {
    const params = await (isAndroid()
      ? AuthApi.androidSignInWithApple(props.provider)
      : AuthApi.iosSignInWithApple());
    // The session must not get parameters without a client id or a code. An empty string counts as
    // missing too, and the throw rejects the promise that the button receives.
    if (!params.clientId || !params.code) throw new Error('missingClientOrCode');
    return params;
  }
  return <AppleButton signIn={signIn} onSignIn={loginOrLink(props)} />;
}

const FacebookProviderOption = (props: Props) => (
  <FacebookButton signIn={AuthApi.signInWithFacebook} onSignIn={loginOrLink(props)} />
);

const GoogleProviderOption = (props: Props) => (
  <GoogleButton
    clientId={props.provider.clientId}
    signIn={AuthApi.signInWithGoogle}
    onSignIn={loginOrLink(props)}
  />
);

/** The row of each provider that this generation supports. */
export const ProviderOptions: Partial<Record<AuthenticationProviderNames, ComponentType<Props>>> = {
  [AuthenticationProviderNames.APPLE]: AppleProviderOption,
  [AuthenticationProviderNames.FACEBOOK]: FacebookProviderOption,
  [AuthenticationProviderNames.GOOGLE]: GoogleProviderOption,
  [AuthenticationProviderNames.ID]: EmailProviderOption,
  [AuthenticationProviderNames.OPEN_ID]: OpenIdProviderOption,
  [AuthenticationProviderNames.QIRO]: QiroProviderOption,
};
