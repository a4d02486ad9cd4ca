/*
 * Keeps the accounts of several sign-in providers in memory and turns credentials into users.
 * Password and social accounts share one map, keyed by provider and name, and a lookup hides
 * accounts whose user is deleted. Each call creates a separate set that starts with the sample
 * accounts.
 */
import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import { ApiError } from '../apiError';
import type { User } from './sessions';

interface Account {
  user: User;
  /**
   * Absent for a social account, which has no password here.
   */
  password?: { salt: Buffer; hash: Buffer };
}

/** These accounts exist at every provider that uses an e-mail address and a password. */
const SAMPLE_ACCOUNTS = [
  {
    email: 'robin@velk.example',
    secret: 'Robin-1234',
    profile: { firstName: 'Robin', lastName: 'Vale', fullName: 'Robin Vale' },
  },
  {
    email: 'sam@velk.example',
    secret: 'Sam-1234',
    profile: { firstName: 'Sam', lastName: 'Marsh', fullName: 'Sam Marsh' },
  },
];

/**
 * Derives 32 bytes; the same secret and salt give the same hash, so the salt is stored beside it.
 */
const hashPassword = (secret: string, salt: Buffer) => scryptSync(secret, salt, 32, { N: 1024 });

/** The registered accounts; an e-mail address can have one per provider. */
export function createAccounts() {
  const accounts = new Map<string, Account>();
  // Case and outer spaces of the name do not matter: provider "ID" with " Sam " gives "ID sam".
  // The provider is used as it is.
  const getKey = (provider: string, name: string) => `${provider} ${name.trim().toLowerCase()}`;

  function find(provider: string, name: string) {
    const account = accounts.get(getKey(provider, name));
    // A deleted user's entry stays in the map but looks absent, so the address can be registered
    // again, which overwrites it.
    return account?.user.isDeleted ? undefined : account;
  }

  function register(
    provider: string,
    email: string,
    secret: string,
    details: Pick<User, 'partitions'> & { profile?: object } = {},
  ) {
    if (find(provider, email)) {
      throw new ApiError(409, 'EMAIL_TAKEN', 'This e-mail address is already registered');
    }
    const salt = randomBytes(16);
    const user: User = {
      id: randomUUID(),
      isGuest: false,
      partitions: details.partitions,
      profile: { ...details.profile, contactEmail: email },
    };
    accounts.set(getKey(provider, email), {
      user,
      password: { salt, hash: hashPassword(secret, salt) },
    });
    return user;
  }

  // Each provider gets its own user with its own random id, so the same sample person is a
  // different user at each.
  for (const provider of ['ID', 'QIRO', 'RUSK', 'VARNEL', 'ADOBE']) {
    for (const sample of SAMPLE_ACCOUNTS) register(provider, sample.email, sample.secret, sample);
  }

  return {
    register,

    /** The error does not reveal whether the e-mail address or the password was wrong. */
    signIn(provider: string, email: string, secret: string) {
      const account = find(provider, email);
      // Without a stored password, random bytes stand in that no derived hash is expected to
      // equal. Their length must stay 32, because timingSafeEqual throws on buffers of different
      // lengths.
      const { salt, hash } = account?.password ?? { salt: randomBytes(16), hash: randomBytes(32) };
      if (!account || !timingSafeEqual(hashPassword(secret, salt), hash)) {
        throw new ApiError(404, 'WRONG_CREDENTIALS', 'Wrong e-mail address or password');
      }
      return account.user;
    },

    /** Returns the social account's user; a new one is linked to `member` or gets a new user. */
    signInWithSocial(
      provider: string,
      { id, email }: { id: string; email: string },
      member?: User,
    ) {
      const existing = find(provider, id)?.user;
      // Signing in again as the same user passes; only a link to a different user is a conflict.
      if (existing && member && existing !== member) {
        throw new ApiError(409, 'ALREADY_LINKED', 'This account is linked to another user');
      }
      // The linked user comes first, then the signed-in member, then a new user. A member keeps
      // its object and id, so linking adds a way to sign in and does not create a second user.
      const user: User = existing ??
        member ?? { id: randomUUID(), isGuest: false, profile: { contactEmail: email } };
      accounts.set(getKey(provider, id), { user });
      return user;
    },
  };
}

export type Accounts = ReturnType<typeof createAccounts>;
