import { padTime, toClock } from '@/services/utilities';

const TIME_FORMATS = { default: 'HH:mm:ss', withCharacters: 'HH[h] mm[m] ss[s]' } as const;

const ONE_HOUR = 3600;
const ONE_DAY = 24 * ONE_HOUR;

/** "HH:mm:ss" becomes "mm:ss". */
export function stripHour(format: string) {
  const separator = /[:|\s]/.exec(format.trim())?.[0];
  if (!separator) return format;
  return format
    .split(separator)
    .filter(part => !/h/i.test(part))
    .join(separator);
}

export function getDurationTimeFormat(seconds: number, withCharacters = false) {
  const format = withCharacters ? TIME_FORMATS.withCharacters : TIME_FORMATS.default;
  return seconds < ONE_HOUR ? stripHour(format) : format;
}

/** Hours wrap at 24, so 25 hours format as 01:00:00. */
export function getDuration(seconds: number, withCharacters = false) {
  const length = Math.abs(seconds);
  const format = getDurationTimeFormat(length, withCharacters);
  const parts: Record<string, number> = {
    HH: (length % ONE_DAY) / ONE_HOUR,
    mm: (length % ONE_HOUR) / 60,
    ss: length % 60,
  };
  // Every video card calls this, and the date library would take a tenth of a card's render time.
  const text = format.replace(
    /\[(.)]|HH|mm|ss/g,
    (token, literal) => literal ?? padTime(Math.floor(parts[token] || 0)),
  );
  return (seconds < 0 ? '-' : '') + text;
}

const SECONDS = { H: 3600, M: 60, S: 1 };

/** Parses an ISO 8601 duration such as "PT11M23.5S". */
const parseSeconds = (duration: string) =>
  Object.entries(SECONDS).reduce(
    (sum, [unit, length]) =>
      sum + length * Number.parseFloat(duration.match(`([\\d.]+)${unit}`)?.[1] ?? '0'),
    0,
  );

/** Reads a game clock, given in milliseconds or as an ISO 8601 duration. Keeps the fraction. */
export const getClockSeconds = (duration: number | string) =>
  typeof duration === 'number' ? duration / 1000 : parseSeconds(duration);

export const getBasketballMatchTime = (duration: number | string) =>
  toClock(Math.round(getClockSeconds(duration)));
