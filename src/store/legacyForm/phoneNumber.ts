// A phone field stores "+", the calling code, one blank and the number as typed.

export const formatPhoneNumber = (text: string) => text.replace(/\s/g, '');

export const toPhoneValue = (callingCode: string, number: string) =>
  `+${formatPhoneNumber(callingCode)} ${number}`;

/** Returns what follows the calling code. */
export const getPartialPhoneNumber = (value: string) => value.split(' ').slice(1).join(' ');

export const hasPhoneNumber = (value: string) => getPartialPhoneNumber(value).trim() !== '';
