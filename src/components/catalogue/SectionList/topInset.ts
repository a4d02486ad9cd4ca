import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isIos } from '@/services/utilities';

/** The space under a transparent top bar; only iOS supports content insets. */
export function getTopInset() {
  if (!isIos()) return { list: {}, padding: 0 };
  const { GUTTER, TOP_BAR_DRAW_BEHIND_OFFSET, TOP_BAR_HEIGHT } = StyleMetrics;
  // The lists add the offset as padding on every platform.
  const top = getStatusBarHeight() + TOP_BAR_HEIGHT + GUTTER - TOP_BAR_DRAW_BEHIND_OFFSET;
  return { list: { contentInset: { top }, contentOffset: { x: 0, y: -top } }, padding: 0 };
}
