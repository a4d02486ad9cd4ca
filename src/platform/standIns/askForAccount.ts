import { alert } from '@/platform/alert';
import { type ChooseAccount, type StandInAccount, standInAccounts } from './accounts';

/** The provider's own dialog, as far as a browser has one: an account, a failure, or the way out. */
export const askForAccount =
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
        { text: 'Fail', onPress: () => reject(new Error('The stand-in was told to fail')) },
        { text: 'Cancel', style: 'cancel', onPress: () => reject(cancellation) },
      ]);
    });
