import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useStableCallback } from './useStableCallback';

/**
 * Returns the props of a vertical scroll view that calls `onFit` whenever a layout leaves it nothing
 * to scroll. A list that pages on scroll needs this, because it then gets no scroll events.
 */
export function useOnContentFit(onFit: () => void) {
  const [heights] = useState({ view: 0, content: 0 });
  const resize = useStableCallback((change: Partial<typeof heights>) => {
    const { view, content } = Object.assign(heights, change);
    if (content > 0 && content <= view) onFit();
  });

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => resize({ view: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => resize({ content }),
  };
}
