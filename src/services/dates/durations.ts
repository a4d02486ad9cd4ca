import { dates } from '@/platform/dates';

const ONE_HOUR = 3600;

/** Hours wrap at 24, so 25 hours format as 01:00:00. */
export function getDuration(seconds: number, withCharacters = false) {
  const length = Math.abs(seconds);
  const [hours, rest] = withCharacters ? ['HH[h] ', 'mm[m] ss[s]'] : ['HH:', 'mm:ss'];
  const text = dates.format(length * 1000, length < ONE_HOUR ? rest : hours + rest, { utc: true });
  return seconds < 0 ? `-${text}` : text;
}
