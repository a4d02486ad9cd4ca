/** Converts a fraction to a percentage with one decimal; undefined if it is not a number. */
export function toPercent(fraction: number | string | null | undefined) {
  // `toFixed` removes the binary error that would round 0.5005 down.
  const tenths = Math.round(Number((Number(fraction ?? Number.NaN) * 1000).toFixed(6)));
  return Number.isFinite(tenths) ? tenths / 10 : undefined;
}
