export const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "hELLO wORLD" becomes "HELLO WORLD". */
export const capitalizeFirstLetters = (text: string) => text.split(' ').map(capitalise).join(' ');

/** "hELLO wORLD" becomes "Hello world". */
export const convertToPascalCase = (text: string) => capitalise(text.toLowerCase());

/** "hELLO wORLD" becomes "Hello World". */
export const toTitleCase = (text: string) => text.replace(/\w\S*/g, convertToPascalCase);

/** "My Film!" becomes "my-film". Returns null when nothing is left. */
export const slugify = (text: string) =>
  text
    .toLowerCase()
    .replace(/\s/g, '-')
    .replace(/-+/g, '-')
    .replace(/[^\w-]/g, '') || null;

/** 1st, 2nd, 3rd, 4th; but 11th, 12th, 13th. */
export function getOrdinal(n: number) {
  const isTeen = Math.floor(n / 10) % 10 === 1;
  return `${n}${(!isTeen && ['', 'st', 'nd', 'rd'][n % 10]) || 'th'}`;
}

/** Pads to two characters, and keeps a fraction. */
export const padTime = (n: number) => String(n).padStart(2, '0');

/** "07:05" for 425 seconds, or for as many minutes. */
export const toClock = (count: number) =>
  `${padTime(Math.floor(count / 60))}:${padTime(count % 60)}`;

/** The remaining time of a round whose clock ("4:10") counts up. */
export function getRemainingTime(elapsed: string | null | undefined, lengthMinutes: number) {
  if (!elapsed?.includes(':')) return String(elapsed ?? '');
  const [minutes = 0, seconds = 0] = elapsed.split(':').map(Number);
  return toClock(Math.max(lengthMinutes * 60 - (minutes * 60 + seconds), 0));
}

/** Returns a URL's query parameters without decoding them. */
export function parseUrlParams(url: string): Record<string, string> | undefined {
  const query = url.split('?')[1];
  if (query === undefined) return undefined;
  return Object.fromEntries(
    query.split('&').map(pair => {
      const [name = '', value = ''] = pair.split('=');
      return [name, value];
    }),
  );
}
