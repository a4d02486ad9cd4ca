import { useDimensions } from '@/components/contexts/DimensionContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

/** `StyleMetrics`, for a component that has to render again when the window changes. */
export function useStyleMetrics() {
  useDimensions();
  return StyleMetrics;
}
