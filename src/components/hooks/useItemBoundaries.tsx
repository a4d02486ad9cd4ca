import isEqual from 'fast-deep-equal';
import { type Key, type ReactNode, useCallback, useMemo, useState } from 'react';
import { ErrorBoundary } from '@/platform/crashReporter/ErrorBoundary';

/**
 * Gives each item of a list its own error boundary. An item that throws while rendering is left out
 * of the returned list, so that its neighbours close the gap, until a refresh changes its data.
 *
 * @param name Identifies the kind of item in the crash report.
 */
export function useItemBoundaries<Item>(items: readonly Item[], name: string) {
  const [failed, setFailed] = useState<Item[]>([]);

  // Compared by value, because a list may keep rendering an equal copy from an earlier response.
  const renderable = useMemo(
    () =>
      failed.length > 0 ? items.filter(item => !failed.some(bad => isEqual(bad, item))) : items,
    [items, failed],
  );

  const withBoundary = useCallback(
    (item: Item, children: ReactNode, key?: Key) => (
      <ErrorBoundary
        key={key}
        name={name}
        resetKey={item}
        onError={() => setFailed(others => [...others, item])}
      >
        {children}
      </ErrorBoundary>
    ),
    [name],
  );

  return [renderable, withBoundary] as const;
}
