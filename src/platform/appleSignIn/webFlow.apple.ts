/*
 * Runs Apple sign-in through the library's Android web flow: `signIn` first configures it with the
 * caller's request, then starts it.
 */
import { appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import type { AppleSignInPort } from './types';

export const webFlow: AppleSignInPort['web'] | undefined = {
  isSupported: appleAuthAndroid.isSupported,
  signIn(request) {
    appleAuthAndroid.configure({
      ...request,
      responseType: appleAuthAndroid.ResponseType.ALL,
      scope: appleAuthAndroid.Scope.ALL,
    });
    return appleAuthAndroid.signIn();
  },
};
