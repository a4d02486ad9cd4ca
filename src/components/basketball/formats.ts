import { toPercent } from '@/utils/toPercent';

/** Shown in place of a statistic that the feed lacks. */
export const MISSING = '-';

export const QUARTERS = ['1', '2', '3', '4'];

export function formatRatio(ratio: number | string | undefined) {
  const percent = toPercent(ratio);
  return percent === undefined ? MISSING : `${percent}%`;
}
