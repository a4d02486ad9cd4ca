import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';

const top = StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER;

/** The room that a transparent top bar takes. Only iOS knows insets. */
export const topInset = {
  list: isIos() ? { contentInset: { top }, contentOffset: { x: 0, y: -top } } : {},
  padding: 0,
};
