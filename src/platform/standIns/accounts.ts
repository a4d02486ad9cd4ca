import { jwt } from '@/platform/jwt';

/**
 * The people who can sign in where a browser or a test stands in for a social provider. The local
 * backend knows their tokens by this signature.
 */
export const STAND_IN_SECRET = 'stand-in accounts';

export const standInAccounts = {
  robin: { id: 'social-robin', email: 'robin@velk.example' },
  kim: { id: 'social-kim', email: 'kim@velk.example' },
} as const;
export type StandInAccount = keyof typeof standInAccounts;

/** Who signs in; rejects with the given failure when the user leaves. */
export type ChooseAccount = (cancellation: Error) => Promise<StandInAccount>;

export function standInToken(account: StandInAccount, claims: object = {}) {
  const { id: sub, email } = standInAccounts[account];
  return jwt.sign({ sub, email, ...claims }, STAND_IN_SECRET);
}
