import { getOverrides } from '@/config/overrides';
import { labInitialState } from './slice';

/** The lab options that the URL sets for this launch; they take precedence over stored ones. */
export const labOverrides = getOverrides('lab', labInitialState);

/** The lab slice is not saved while it is overridden, so that an override ends with its URL. */
export const hasLabOverrides = Object.keys(labOverrides).length > 0;
