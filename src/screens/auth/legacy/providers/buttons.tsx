/*
 * Connects the provider buttons to the legacy sign-in. The Apple, Facebook and Google buttons get
 * a `signIn` that obtains an account link and an `onSignIn` that passes such a link to
 * `LegacyAuthService.linkOrLogin`. OpenID obtains nothing here: its press opens a modal screen,
 * which receives the provider and carries on from there.
 */
import { type LegacyAccountLink, LegacyAuthApi } from '@/api/legacyAuth';
import { LegacyAuthService } from '@/auth/legacy';
import {
  AppleButton,
  FacebookButton,
  GoogleButton,
  OpenIdButton,
} from '@/components/forms/providers';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { isAndroid } from '@/services/utilities';
import type { ProviderProps } from './types';

/**
 * Takes the screen's id first, so that the function it returns fits `onSignIn`, which supplies
 * only the account link.
 */
const linkOrLogin = (componentId: string) => (accountLink: LegacyAccountLink) =>
  LegacyAuthService.linkOrLogin(componentId, accountLink);

export function AppleProvider({ componentId, provider }: ProviderProps) {
  async function signIn() {
    // Only the Android call needs the provider's settings; the iOS one takes no arguments.
    const accountLink = await (isAndroid()
      ? LegacyAuthApi.androidSignInWithApple(provider)
      : LegacyAuthApi.iosSignInWithApple());
    const { clientId, code } = accountLink.socialLoginParams;
    // An empty string counts as missing too, so `signIn` rejects instead of returning an account
    // link without a usable client or code.
    if (!clientId || !code) throw new Error('missingClientOrCode');
    return accountLink;
  }
  return <AppleButton signIn={signIn} onSignIn={linkOrLogin(componentId)} />;
}

export const FacebookProvider = ({ componentId }: ProviderProps) => (
  <FacebookButton signIn={LegacyAuthApi.signInWithFacebook} onSignIn={linkOrLogin(componentId)} />
);

export const GoogleProvider = ({ componentId, provider }: ProviderProps) => (
  <GoogleButton
    clientId={provider.clientId}
    signIn={LegacyAuthApi.signInWithGoogle}
    onSignIn={linkOrLogin(componentId)}
  />
);

export const OpenIdProvider = ({ componentId, provider }: ProviderProps) => (
  <OpenIdButton
    provider={provider}
    onPress={() =>
      navigate({
        componentId,
        screen: Screens.LOGIN_OPEN_ID,
        type: 'modal',
        passProps: { provider },
      })
    }
  />
);
