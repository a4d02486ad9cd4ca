import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';
import type { getTopInset as getNativeTopInset } from './topInset';

/** Browsers have no content insets, so padding replaces them. */
export const getTopInset: typeof getNativeTopInset = () => ({
  list: {},
  padding: isIos() ? StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER : 0,
});
