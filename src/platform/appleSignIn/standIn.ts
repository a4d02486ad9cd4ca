/*
 * Builds a sign-in port whose two flows both answer with tokens for a chosen account. Each flow
 * hands choose its own cancellation error, and a rejection by choose becomes the rejection of the
 * sign-in.
 */
import { type ChooseAccount, standInAccounts, standInToken } from '@/platform/standInAccounts';
import type { AppleSignInPort } from './types';

export const appleStandIn = (choose: ChooseAccount): AppleSignInPort => ({
  native: {
    isSupported: true,
    async signIn({ nonce }) {
      const account = await choose(new Error('1001'));
      return {
        user: standInAccounts[account].id,
        authorizationCode: await standInToken(account),
        identityToken: await standInToken(account, { nonce }),
      };
    },
    isAuthorised: async () => true,
    // The listener is never called, so there is nothing to undo on unsubscribing.
    onRevoked: () => () => {},
  },
  web: {
    isSupported: true,
    async signIn({ state, nonce }) {
      const account = await choose(new Error('E_SIGNIN_CANCELLED_ERROR'));
      const [code, id_token] = [
        await standInToken(account),
        await standInToken(account, { nonce }),
      ];
      // The state goes back as it came, so that a caller can match the answer to its request.
      return { code, id_token, state };
    },
  },
});
