/*
 * Imitates the Google and Facebook sign-ins without their SDKs. Both pass `choose` the error that
 * stands for a cancel, then turn the chosen account into a token and a user id. Google's rejects
 * on a cancel, while Facebook's resolves with a result that describes it.
 */
import { type ChooseAccount, standInAccounts, standInToken } from '@/platform/standInAccounts';
import type { FacebookModule, GoogleModule } from './types';

const SIGN_IN_CANCELLED = 'SIGN_IN_CANCELLED';

export const googleStandIn = (choose: ChooseAccount): GoogleModule => ({
  statusCodes: { SIGN_IN_CANCELLED },
  configure() {},
  hasPlayServices: async () => true,
  async signIn() {
    const cancellation = Object.assign(new Error('Cancelled'), { code: SIGN_IN_CANCELLED });
    const account = await choose(cancellation);
    return { idToken: await standInToken(account), user: { id: standInAccounts[account].id } };
  },
  revokeAccess: async () => {},
});

export function facebookStandIn(choose: ChooseAccount): FacebookModule {
  let current: { accessToken: string; userID: string } | null = null;
  return {
    LoginManager: {
      async logInWithPermissions() {
        const cancellation = new Error('Cancelled');
        try {
          const account = await choose(cancellation);
          const accessToken = await standInToken(account);
          current = { accessToken, userID: standInAccounts[account].id };
          return { isCancelled: false };
        } catch (error) {
          // Compared by identity, so any other failure is returned as an `error` and not mistaken
          // for a cancel.
          return error === cancellation ? { isCancelled: true } : { isCancelled: false, error };
        }
      },
    },
    AccessToken: { getCurrentAccessToken: async () => current },
  };
}
