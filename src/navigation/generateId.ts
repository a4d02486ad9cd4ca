/** A whole number of no more than so many digits. */
export const generateId = (digits: number) => Math.floor(Math.random() * 10 ** digits);
