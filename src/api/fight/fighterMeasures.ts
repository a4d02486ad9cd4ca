// Separate from the other fighter helpers, because every realm loads the reducer that needs it.

/** Pounds and inches; the "Metric" fields are in kilograms and centimetres. */
export type FighterMeasures<Value> = Record<
  'weight' | 'weightMetric' | 'height' | 'heightMetric' | 'armReach' | 'armReachMetric',
  Value
>;

export function getHeightInFeet(inches?: number | null) {
  if (inches === undefined || inches === null) return '-';
  return `${Math.floor(inches / 12)}' ${Math.round(inches % 12)}"`;
}

const withUnit = (value: number | undefined, unit: string) => (value ? `${value}${unit}` : '');

/** A missing or zero measurement becomes an empty string. */
export const formatMeasures = (
  fighter: Partial<FighterMeasures<number>>,
): FighterMeasures<string> => ({
  weight: withUnit(fighter.weight, ' lbs'),
  weightMetric: withUnit(fighter.weightMetric, ' kg'),
  height: fighter.height ? getHeightInFeet(fighter.height) : '',
  heightMetric: withUnit(fighter.heightMetric, ' cm'),
  armReach: withUnit(fighter.armReach, '"'),
  armReachMetric: withUnit(fighter.armReachMetric, ' cm'),
});
