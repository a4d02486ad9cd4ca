/*
 * Lets a test play the user of Apple sign-in: account decides who signs in, or that the dialog is
 * cancelled, and revoke calls the listeners that onRevoked has collected.
 */
import type { StandInAccount } from '@/platform/standInAccounts';
import { appleStandIn } from './standIn';
import type { AppleSignInPort } from './types';

const listeners = new Set<() => void>();

const standIn = appleStandIn(async cancellation => {
  if (!appleSignIn.account) throw cancellation;
  return appleSignIn.account;
});

export const appleSignIn = {
  /** The account that signs in; undefined cancels the dialog. */
  account: 'robin' as StandInAccount | undefined,
  listeners,
  /** Simulates the user revoking the authorisation. */
  revoke() {
    // Loops over a copy, so that a listener added during the loop is not called in the same round.
    for (const listener of [...listeners]) listener();
  },
  web: standIn.web,
  native: {
    ...standIn.native,
    onRevoked(listener: () => void) {
      // A function of its own for each subscription lets one listener be added twice and each be
      // removed alone.
      const entry = () => listener();
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  },
} satisfies AppleSignInPort & Record<string, unknown>;
