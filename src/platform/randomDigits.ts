import { getRandomBytes } from 'expo-crypto';

/** A whole number of so many digits, as text, that nobody can guess. */
export const randomDigits = (count: number) =>
  Array.from(getRandomBytes(count), byte => byte % 10).join('');
