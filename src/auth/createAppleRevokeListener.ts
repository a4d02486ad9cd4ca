import { AuthenticationProviderNames } from '@/config/realm';
import { appleSignIn } from '@/platform/appleSignIn';
import { decode } from '@/services/session';

/** Signs the user out when the vendor reports that the account behind the session is taken back. */
export function createAppleRevokeListener(logOut: () => void) {
  let stopListening: (() => void) | undefined;

  const removeListener = () => {
    stopListening?.();
    stopListening = undefined;
  };

  return {
    removeListener,
    /** Listens if it is such an account. */
    setListener(token: string | null) {
      removeListener();
      if (!token || !appleSignIn.native.isSupported) return;
      if (decode(token).apr === AuthenticationProviderNames.APPLE) {
        stopListening = appleSignIn.native.onRevoked(logOut);
      }
    },
  };
}
