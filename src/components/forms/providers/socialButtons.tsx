/*
 * Connects three social sign-in buttons to callbacks that the caller supplies. A press runs
 * `signIn` and hands its result to `onSignIn`; an error leads to an alert unless the button
 * recognizes it as a cancellation. `useSocialSignIn` holds this shared flow, and its result is
 * spread into `LoginOption`.
 */
import { useAsyncPress } from '@/components/hooks/useAsyncPress';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Icons } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { DynamicModules } from '@/platform/modules';
import { callErrorAlert } from '@/services/alerts';
import { type ErrorContext, getLabel } from '@/services/translations';
import { isIos } from '@/services/utilities';
import { LoginOption } from './LoginOption';

const ICON = { fill: StyleMetrics.BLACK_COLOR, width: 24, height: 24 };

/**
 * `Result` ties the two callbacks together: whatever `signIn` resolves to is what `onSignIn`
 * accepts, and the buttons never look inside it.
 */
interface ButtonProps<Result> {
  /** Opens the provider's dialog. No result means that the user cancelled. */
  signIn: () => Promise<Result | undefined>;
  /** Receives the provider's proof of identity. It is not awaited and reports its own errors. */
  onSignIn: (result: Result) => unknown;
}

const useSocialSignIn = <Result,>(
  { signIn, onSignIn }: ButtonProps<Result>,
  errorContext: ErrorContext,
  isCancellation?: (error: { message?: unknown; code?: unknown }) => boolean,
) =>
  useAsyncPress(async () => {
    try {
      // The `try` block covers a rejected `signIn` and an error that `onSignIn` throws at once,
      // but not a later rejection of a promise that `onSignIn` returns.
      const result = await signIn();
      if (result) onSignIn(result);
    } catch (error) {
      // `Object` turns a thrown null, undefined or primitive into an object, so that the
      // predicates can destructure it. Without a predicate, each error is reported.
      if (!isCancellation?.(Object(error))) callErrorAlert(error, errorContext);
    }
  });

export function AppleButton<Result>(props: ButtonProps<Result>) {
  const button = useSocialSignIn(props, 'authentication', ({ message }) =>
    /1000|1001|E_SIGNIN_CANCELLED_ERROR/.test(String(message)),
  );
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithApple')}
      icon={<Icons.Apple {...ICON} />}
    />
  );
}

/**
 * Has no cancellation predicate, so a cancelled dialog stays silent only if `signIn` resolves
 * without a result.
 */
export function FacebookButton<Result>(props: ButtonProps<Result>) {
  const button = useSocialSignIn(props, 'socialAuthentication');
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithFacebook')}
      icon={<Icons.Facebook {...ICON} />}
    />
  );
}

export function GoogleButton<Result>({
  clientId,
  ...props
}: ButtonProps<Result> & { clientId?: string }) {
  // Configures the module on mount, ahead of any press. The module can be absent, in which case
  // nothing is configured.
  useOnMount(() =>
    DynamicModules.google()?.configure(
      isIos() ? { iosClientId: clientId } : { webClientId: clientId },
    ),
  );
  const button = useSocialSignIn(props, 'socialAuthentication', ({ code }) => {
    const google = DynamicModules.google();
    // The explicit check matters: with optional chaining alone, a missing module would give
    // undefined, which equals the missing `code` of an unrelated error and would hide it.
    return google !== undefined && code === google.statusCodes.SIGN_IN_CANCELLED;
  });
  return (
    <LoginOption
      {...button}
      text={getLabel('continueWithGoogle')}
      icon={<Icons.Google {...ICON} />}
    />
  );
}
