import { randomBytes } from './randomBytes';

/** A whole number of so many digits, as text, that nobody can guess. */
export const randomDigits = (count: number) =>
  Array.from(randomBytes(count), byte => byte % 10).join('');
