/*
 * Joins two ways to sign in with Apple: the system dialog, offered on iOS, and the web flow, which
 * reports itself as unsupported and rejects when webFlow is absent.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  addRevokeListener,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { startupConfig } from '@/config/device';
import type { AppleSignInPort } from './types';
import { webFlow } from './webFlow.apple';

const requestedScopes = [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME];

/**
 * Object() turns null and undefined into an empty object, so reading the code works for whatever
 * was thrown.
 */
const isCancelled = (error: unknown) => Object(error).code === 'ERR_REQUEST_CANCELED';

export const appleSignIn: AppleSignInPort = {
  native: {
    isSupported: startupConfig.os === 'ios',
    async signIn({ nonce }) {
      try {
        // Without the await, a rejection would leave the function without passing through the
        // catch below.
        return await signInAsync({ requestedScopes, nonce });
      } catch (error) {
        // Callers know a cancellation by "1001" in the message; other errors go on unchanged.
        throw isCancelled(error) ? new Error('1001') : error;
      }
    },
    isAuthorised: async user =>
      (await getCredentialStateAsync(user)) === AppleAuthenticationCredentialState.AUTHORIZED,
    onRevoked(listener) {
      const subscription = addRevokeListener(listener);
      return () => subscription.remove();
    },
  },
  // Only an Android build with Apple sign-in includes the web flow.
  web: webFlow ?? {
    isSupported: false,
    signIn: () => Promise.reject(new Error('featureNotSupported')),
  },
};
