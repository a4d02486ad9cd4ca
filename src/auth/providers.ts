import { type AuthenticationProvider, AuthenticationProviderNames } from '@/config/realm';
import { appleSignIn } from '@/platform/appleSignIn';
import { SupportedFeatures } from '@/services/features';
import { isAndroid } from '@/services/utilities';

const { APPLE, FACEBOOK, GOOGLE, ID, OPEN_ID, QIRO, RUSK } = AuthenticationProviderNames;

/** The providers that the flow-based sign-in supports, in display order. */
export const FLOW_PROVIDERS: AuthenticationProviderNames[] = [
  ID,
  QIRO,
  APPLE,
  FACEBOOK,
  GOOGLE,
  OPEN_ID,
];

const hasForm = ({ name }: AuthenticationProvider) => name === ID || name === QIRO || name === RUSK;

/** In the legacy sign-in, those with a form come first, and each group keeps the realm's order. */
export const orderLegacyProviders = (providers: AuthenticationProvider[]) => [
  ...providers.filter(hasForm),
  ...providers.filter(provider => !hasForm(provider)),
];

/** Whether this build, on this device, can sign in with the provider. */
function isAvailable({ name }: AuthenticationProvider) {
  const { enableAppleLogin, enableFacebookLogin, enableGoogleLogin } = SupportedFeatures.config;
  switch (name) {
    case APPLE: {
      const dialog = isAndroid() ? appleSignIn.web : appleSignIn.native;
      return enableAppleLogin && dialog.isSupported;
    }
    case FACEBOOK:
      return enableFacebookLogin;
    case GOOGLE:
      return enableGoogleLogin;
    default:
      return true;
  }
}

export const getValidProviders = (providers: AuthenticationProvider[]) =>
  providers.filter(isAvailable);

/** Prefers the platform's own accounts, then the realm's first provider. */
export const getPrimaryAuthProvider = (
  providers: AuthenticationProvider[],
): AuthenticationProvider | undefined => providers.find(({ name }) => name === ID) ?? providers[0];

export interface ProvidersInfo {
  multipleProviders: boolean;
  primaryProvider: AuthenticationProvider | null;
  /** Only the providers available on this device. */
  providers: AuthenticationProvider[];
}

export function getProvidersInfo(providers: AuthenticationProvider[]): ProvidersInfo {
  const validProviders = getValidProviders(providers);
  return {
    multipleProviders: validProviders.length > 1,
    // An unavailable provider would open a form that can sign nobody in.
    primaryProvider:
      getPrimaryAuthProvider(validProviders) ?? getPrimaryAuthProvider(providers) ?? null,
    providers: validProviders,
  };
}
