import { randomInt } from 'node:crypto';

export const randomDigits = (count: number) =>
  Array.from({ length: count }, () => randomInt(10)).join('');
