import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';

const top = StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER;

/** The space under a transparent top bar; only iOS supports content insets. */
export const topInset = {
  list: isIos() ? { contentInset: { top }, contentOffset: { x: 0, y: -top } } : {},
  padding: 0,
};
