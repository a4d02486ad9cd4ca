import { getLabel, type LabelKey } from '@/services/translations';
import { getOwn } from '@/utils/merge';

export const WEIGHT_LABEL_MAP = {
  BANTAMWEIGHT: 'bantamweight',
  CATCHWEIGHT: 'catchWeight',
  FEATHERWEIGHT: 'featherweight',
  FLYWEIGHT: 'flyweight',
  HEAVYWEIGHT: 'heavyweight',
  LIGHTWEIGHT: 'lightweight',
  LIGHT_HEAVYWEIGHT: 'lightHeavyweight',
  MENS_POUND_FOR_POUND: 'poundForPound',
  MIDDLEWEIGHT: 'middleweight',
  WELTERWEIGHT: 'welterweight',
  WOMENS_BW: 'womensBantamweight',
  WOMENS_FLW: 'womensFlyweight',
  WOMENS_FTW: 'womensFeatherweight',
  WOMENS_POUND_FOR_POUND: 'womensPoundForPound',
  WOMENS_SW: 'womensStrawweight',
} as const satisfies Record<string, LabelKey>;

/** The classes that have a ranking, in the order of the filter. */
export const AthleteWeights = {
  MENS_POUND_FOR_POUND: 'MENS_POUND_FOR_POUND',
  FLYWEIGHT: 'FLYWEIGHT',
  BANTAMWEIGHT: 'BANTAMWEIGHT',
  FEATHERWEIGHT: 'FEATHERWEIGHT',
  LIGHTWEIGHT: 'LIGHTWEIGHT',
  WELTERWEIGHT: 'WELTERWEIGHT',
  MIDDLEWEIGHT: 'MIDDLEWEIGHT',
  LIGHT_HEAVYWEIGHT: 'LIGHT_HEAVYWEIGHT',
  HEAVYWEIGHT: 'HEAVYWEIGHT',
  WOMENS_POUND_FOR_POUND: 'WOMENS_POUND_FOR_POUND',
  WOMENS_SW: 'WOMENS_SW',
  WOMENS_FLW: 'WOMENS_FLW',
  WOMENS_BW: 'WOMENS_BW',
  WOMENS_FTW: 'WOMENS_FTW',
} as const;

/** The upper-cased name of a weight class, or an empty string for an unknown code. */
export function getWeightLabel(category = '') {
  const key = getOwn(WEIGHT_LABEL_MAP, category);
  return key ? getLabel(key).toUpperCase() : '';
}
