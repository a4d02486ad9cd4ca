const ATOM = "[\\w!#$%&'*+/=?^`{|}~-]+";
const LABEL = '[a-z\\d](?:[a-z\\d-]{0,61}[a-z\\d])?';

/** A well-formed e-mail address in ASCII. */
export const VALID_EMAIL_REGEX = new RegExp(
  `^${ATOM}(?:\\.${ATOM})*@(?:${LABEL}\\.)+(?!\\d+$)${LABEL}$`,
  'i',
);

/** Matches pictographs, flag indicators and the keycap mark. */
export const EMOJI_ERROR_PATTERN_REGEX = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u;

export const PRINTABLE_ASCII_REGEX = /^[ -~]*$/;

export const VALID_PHONE_NUMBER_REGEX = /^\+\d+$/;

/** The pattern comes from the backend; an invalid one must not keep the form from opening. */
export function tryCompile(pattern: string) {
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
}
