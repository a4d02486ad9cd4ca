import { useLayout } from '@/components/contexts/LayoutContext';

/** Time runs from left to right in every language, so transport controls are not mirrored. */
export const useLeftToRightRow = () =>
  ({ flexDirection: useLayout().isRTL ? 'row-reverse' : 'row' }) as const;
