/*
 * Turns a number of seconds into clock text, leaving out the hours below one hour. `getDuration`
 * works on the absolute length and puts the sign back at the end.
 */
import { dates } from '../../platform/dates';

export const TIME_FORMATS = {
  default: 'HH:mm:ss',
  withCharacters: 'HH[h] mm[m] ss[s]',
} as const;

const ONE_HOUR = 3600;

/** "HH:mm:ss" becomes "mm:ss". */
export function stripHour(format: string) {
  // The first colon, bar or space is the separator, so "HH[h] mm[m] ss[s]" splits at its spaces
  // and becomes "mm[m] ss[s]".
  const separator = format.trim().match(/[:|\s]/)?.[0];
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

/** Hours are those of a clock: a day and an hour read 01:00:00. */
export function getDuration(seconds: number, withCharacters = false) {
  // For -75 the length is 75, which reads "01:15" and ends as "-01:15". Formatting in UTC keeps
  // the device's time zone out of the hours.
  const length = Math.abs(seconds);
  const text = dates.format(length * 1000, getDurationTimeFormat(length, withCharacters), {
    utc: true,
  });
  return seconds < 0 ? `-${text}` : text;
}
