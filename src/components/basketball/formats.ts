/** Shown in place of a statistic that the feed lacks. */
export const MISSING = '-';

/** Converts a ratio to a percentage with one decimal. */
export function toPercent(ratio: number | string | undefined) {
  const percent = Math.round(Number(ratio) * 1000) / 10;
  return Number.isFinite(percent) ? percent : undefined;
}

export function formatRatio(ratio: number | string | undefined) {
  const percent = toPercent(ratio);
  return percent === undefined ? MISSING : `${percent}%`;
}
