import { alert } from './alert';
import { type ChooseAccount, type StandInAccount, standInAccounts } from './standInAccounts';

/** Replaces the provider's dialog in a browser: choose an account, fail or cancel. */
export const promptForAccount =
  (provider: string): ChooseAccount =>
  cancellation =>
    new Promise((resolve, reject) => {
      const choose = (account: StandInAccount) => ({
        text: standInAccounts[account].email,
        onPress: () => resolve(account),
      });
      alert(`Stand-in for ${provider}`, 'Who signs in?', [
        choose('robin'),
        choose('kim'),
        { text: 'Fail', onPress: () => reject(new Error('Simulated sign-in failure')) },
        { text: 'Cancel', style: 'cancel', onPress: () => reject(cancellation) },
      ]);
    });
