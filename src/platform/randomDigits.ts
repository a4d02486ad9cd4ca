import { randomBytes } from './randomBytes';

/** A string of cryptographically random digits. */
export const randomDigits = (count: number) =>
  Array.from(randomBytes(count), byte => byte % 10).join('');
