import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';
import type { topInset as onDevices } from './topInset';

/** Browsers know no insets. */
export const topInset: typeof onDevices = {
  list: {},
  padding: isIos() ? StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER : 0,
};
