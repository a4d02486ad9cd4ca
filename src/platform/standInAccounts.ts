import { jwt } from '@/platform/jwt';

/** Signs the tokens of the stand-in social providers, so that the local backend accepts them. */
export const STAND_IN_SECRET = 'stand-in accounts';

export const standInAccounts = {
  robin: { id: 'social-robin', email: 'robin@velk.example' },
  kim: { id: 'social-kim', email: 'kim@velk.example' },
} as const;
export type StandInAccount = keyof typeof standInAccounts;

/** Resolves to the chosen account, or rejects with `cancellation` when the user cancels. */
export type ChooseAccount = (cancellation: Error) => Promise<StandInAccount>;

export function standInToken(account: StandInAccount, claims: object = {}) {
  const { id: sub, email } = standInAccounts[account];
  return jwt.sign({ sub, email, ...claims }, STAND_IN_SECRET);
}
