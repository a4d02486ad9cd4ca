import type { View } from 'react-native';

/**
 * A ref for a view inside a skipped one. Browsers lay out skipped content only when it gets near the
 * window, and then all at once, which delays the scroll. Measuring a view lays it out right away.
 */
export function layOutSkipped(view: View | null) {
  if (view instanceof HTMLElement) view.getBoundingClientRect();
}
