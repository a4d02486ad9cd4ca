const LATIN = /[A-Za-z]/;
// Hebrew, Arabic and related scripts.
const RIGHT_TO_LEFT = /[\u0590-\u08FF]/;

export const isLatin = (text: unknown) =>
  typeof text === 'string' && LATIN.test(text) && !RIGHT_TO_LEFT.test(text);
