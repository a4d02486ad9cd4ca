/*
 * Runs the sign-in of three social providers through `AuthApi` and shows a loader while a dialog
 * is pending. Each option describes its dialog, its cancellations and its error context to
 * `useSocialSignIn`, which returns the `isLoading` and `onPress` that `LoginOption` takes. A
 * successful sign-in ends in `onSignIn`, a cancelled one in silence, and another failure in an
 * alert.
 */
import { useRef, useState } from 'react';
import { AuthApi, type SocialLoginParams } from '@/api/socialSignIn';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Icons } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { AuthenticationProvider } from '@/config/realm';
import { dynamicModules } from '@/platform/modules';
import { callErrorAlert } from '@/services/alerts';
import { type ErrorContext, getLabel } from '@/services/translations';
import { isAndroid, isIos } from '@/services/utilities';
import { LoginOption } from './LoginOption';

interface Props {
  provider: AuthenticationProvider;
  /** Receives the provider's proof of identity. It is not awaited and reports its own errors. */
  onSignIn: (params: SocialLoginParams) => unknown;
}

const ICON = { fill: StyleMetrics.BLACK_COLOR, width: 24, height: 24 };

interface SocialSignIn extends Pick<Props, 'onSignIn'> {
  /** Opens the provider's dialog. No result means that the user cancelled. */
  signIn: () => Promise<SocialLoginParams | undefined>;
  /**
   * Left out where a cancellation does not arrive as an error; each error is then reported.
   */
  isCancellation?: (error: { message?: unknown; code?: unknown }) => boolean;
  errorContext: ErrorContext;
}

function useSocialSignIn({ signIn, onSignIn, isCancellation, errorContext }: SocialSignIn) {
  const [isLoading, setIsLoading] = useState(false);
  // Needed beside the state, which a handler sees only as it was at its render. Two quick presses
  // could both read `isLoading` as false, whereas the ref is already true for the second.
  const isRunning = useRef(false);

  const onPress = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    try {
      const params = await signIn();
      // Since this is not awaited, the loader covers the provider's dialog but not the work that
      // `onSignIn` goes on to do.
      if (params) onSignIn(params);
    } catch (error) {
      // `Object` lets the predicates destructure whatever was thrown, even null or a string.
      if (!isCancellation?.(Object(error))) callErrorAlert(error, errorContext);
    } finally {
      // Runs after success, cancellation and failure alike, so the option can be pressed again in
      // each case.
      isRunning.current = false;
      setIsLoading(false);
    }
  };
  return { isLoading, onPress };
}

export function AppleOption({ provider, onSignIn }: Props) {
  const button = useSocialSignIn({
    onSignIn,
    async signIn() {
      const params = await (isAndroid()
        ? AuthApi.androidSignInWithApple(provider)
        : AuthApi.iosSignInWithApple());
      // Both values are required. The error's message does not match the pattern below, so an
      // incomplete answer is reported and not taken for a cancellation.
      if (!params.clientId || !params.code) throw new Error('missingClientOrCode');
      return params;
    },
    // Looks for the codes anywhere in the message, so "error 1001" counts as a cancellation. An
    // error without a message is searched as the text "undefined" and doesn't match.
    isCancellation: ({ message }) => /1000|1001|E_SIGNIN_CANCELLED_ERROR/.test(String(message)),
    errorContext: 'authentication',
  });
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithApple')}
      icon={<Icons.Apple {...ICON} />}
    />
  );
}

export function FacebookOption({ onSignIn }: Pick<Props, 'onSignIn'>) {
  const button = useSocialSignIn({
    onSignIn,
    signIn: () => AuthApi.signInWithFacebook(),
    errorContext: 'socialAuthentication',
  });
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithFacebook')}
      icon={<Icons.Facebook {...ICON} />}
    />
  );
}

export function GoogleOption({ provider: { clientId }, onSignIn }: Props) {
  // The client ID is set once, on mount, under the key for the platform. A later change of
  // `clientId` has no effect until the option is mounted again.
  useOnMount(() =>
    dynamicModules
      .google()
      ?.configure(isIos() ? { iosClientId: clientId } : { webClientId: clientId }),
  );
  const button = useSocialSignIn({
    onSignIn,
    signIn: () => AuthApi.signInWithGoogle(),
    isCancellation({ code }) {
      const google = dynamicModules.google();
      // Without the first condition, a missing module would have to be dereferenced here; now its
      // errors are simply not cancellations.
      return google !== undefined && code === google.statusCodes.SIGN_IN_CANCELLED;
    },
    errorContext: 'socialAuthentication',
  });
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithGoogle')}
      icon={<Icons.Google {...ICON} />}
    />
  );
}
