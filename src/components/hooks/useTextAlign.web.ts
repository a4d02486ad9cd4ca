import type { HorizontalAlignment } from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';

const leftToRight = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;
const rightToLeft = { LEFT: 'right', CENTER: 'center', RIGHT: 'left' } as const;

/** Browsers do not mirror `textAlign` for right-to-left languages, so this hook does. */
export function useTextAlign(alignment?: HorizontalAlignment) {
  const aligned = useLayout().isRTL ? rightToLeft : leftToRight;
  return alignment && aligned[alignment];
}
