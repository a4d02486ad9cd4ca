import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import { ApiError } from '../apiError';
import type { User } from './sessions';

interface Account {
  user: User;
  password?: { salt: Buffer; hash: Buffer };
}

/** Ready to sign in with, at every provider that takes an e-mail address and a password. */
const FIRST_ACCOUNT = {
  email: 'robin@velk.example',
  secret: 'Robin-1234',
  profile: { firstName: 'Robin', lastName: 'Vale', fullName: 'Robin Vale' },
};

const hashOf = (secret: string, salt: Buffer) => scryptSync(secret, salt, 32, { N: 1024 });

/** Everybody who has an account. One e-mail address can have one with each provider. */
export function createAccounts() {
  const accounts = new Map<string, Account>();
  const keyOf = (provider: string, name: string) => `${provider} ${name.trim().toLowerCase()}`;

  function find(provider: string, name: string) {
    const account = accounts.get(keyOf(provider, name));
    return account?.user.isRemoved ? undefined : account;
  }

  function register(
    provider: string,
    email: string,
    secret: string,
    details: Pick<User, 'partitions'> & { profile?: object } = {},
  ) {
    if (find(provider, email)) {
      throw new ApiError(409, 'EMAIL_TAKEN', 'Somebody has this e-mail address already');
    }
    const salt = randomBytes(16);
    const user: User = {
      id: randomUUID(),
      isGuest: false,
      partitions: details.partitions,
      profile: { ...details.profile, contactEmail: email },
    };
    accounts.set(keyOf(provider, email), { user, password: { salt, hash: hashOf(secret, salt) } });
    return user;
  }

  for (const provider of ['ID', 'QIRO', 'RUSK', 'VARNEL', 'ADOBE']) {
    register(provider, FIRST_ACCOUNT.email, FIRST_ACCOUNT.secret, FIRST_ACCOUNT);
  }

  return {
    register,

    /** Does not tell which of the two was wrong. */
    signIn(provider: string, email: string, secret: string) {
      const account = find(provider, email);
      const { salt, hash } = account?.password ?? { salt: randomBytes(16), hash: randomBytes(32) };
      if (!account || !timingSafeEqual(hashOf(secret, salt), hash)) {
        throw new ApiError(404, 'WRONG_CREDENTIALS', 'No account has this address and password');
      }
      return account.user;
    },

    /** Who a social account belongs to: the member it is linked to, else a user of its own. */
    signInSocially(provider: string, { id, email }: { id: string; email: string }, member?: User) {
      const known = find(provider, id)?.user;
      if (known && member && known !== member) {
        throw new ApiError(409, 'ALREADY_LINKED', 'This account is linked to somebody else');
      }
      const user: User = known ??
        member ?? { id: randomUUID(), isGuest: false, profile: { contactEmail: email } };
      accounts.set(keyOf(provider, id), { user });
      return user;
    },
  };
}

export type Accounts = ReturnType<typeof createAccounts>;
