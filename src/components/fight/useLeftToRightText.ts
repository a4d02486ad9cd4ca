import { useLayout } from '@/components/contexts/LayoutContext';

const LEFT_TO_RIGHT_EMBEDDING = '\u202A';
const END_OF_EMBEDDING = '\u202C';

/** Returns a function that keeps a value such as 5' 11" in order in a right-to-left language. */
export function useLeftToRightText() {
  const { isRTL } = useLayout();
  return (text: string) => (isRTL ? LEFT_TO_RIGHT_EMBEDDING + text + END_OF_EMBEDDING : text);
}
