import { AuthenticationProviderNames } from '@/config/realm';
import { appleSignIn } from '@/platform/appleSignIn';
import { decode } from '@/services/session';

/** Logs the user out when the Apple credential behind the session is revoked. */
export function createAppleRevokeListener(logOut: () => void) {
  let stopListening: (() => void) | undefined;

  const removeListener = () => {
    stopListening?.();
    stopListening = undefined;
  };

  return {
    removeListener,
    /** Listens only if the token belongs to an Apple sign-in. */
    setListener(token: string | null) {
      removeListener();
      if (!token || !appleSignIn.native.isSupported) return;
      if (decode(token).apr === AuthenticationProviderNames.APPLE) {
        stopListening = appleSignIn.native.onRevoked(logOut);
      }
    },
  };
}
