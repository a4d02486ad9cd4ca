import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';
import type { topInset as nativeTopInset } from './topInset';

/** Browsers have no content insets, so padding replaces them. */
export const topInset: typeof nativeTopInset = {
  list: {},
  padding: isIos() ? StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER : 0,
};
