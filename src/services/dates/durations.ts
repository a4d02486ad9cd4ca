import { padTime } from '@/services/utilities';
import { TIME_FORMATS } from './dateFormats';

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
