import { startTransition, useEffect, useMemo, useState } from 'react';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { type ChannelRow, EPG_CHANNEL_HEIGHT } from '../layout';
import type { VerticalScroll } from './types';
import { useRenderedRange } from './useRenderedRange';

/** Rows are mounted a few at a time, since a commit and its layout cannot yield. */
const ROWS_PER_COMMIT = 2;

/** The rows near the viewport, or all rows when the owner does not report its scroll position. */
export function useNearRows(
  { rows, height }: { rows: ChannelRow[]; height: number },
  verticalScroll?: VerticalScroll,
) {
  const window = useDimensions();
  const { start, end, onScroll } = useRenderedRange(verticalScroll ? window.height : height);
  useEffect(() => verticalScroll?.(onScroll), [verticalScroll, onScroll]);

  // New data renders in transitions, so that it does not block a scroll. `useDeferredValue` has a
  // lower priority than the scroll steps, each of which would restart its render.
  const [rendered, setRendered] = useState(() => rows.slice(0, ROWS_PER_COMMIT));
  useEffect(() => {
    if (rendered === rows) return;
    const count = rendered.length + ROWS_PER_COMMIT;
    const isRestFar = (rows[count]?.top ?? end) >= end;
    startTransition(() => setRendered(isRestFar ? rows : rows.slice(0, count)));
  }, [rows, rendered, end]);

  return useMemo(
    () => rendered.filter(({ top }) => top + EPG_CHANNEL_HEIGHT > start && top < end),
    [rendered, start, end],
  );
}
