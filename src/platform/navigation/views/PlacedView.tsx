import { memo, type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from '@/platform/crashReporter/ErrorBoundary';
import { propsOf } from '../effective';
import { componentOf } from '../registry';
import type { Placed } from '../tree';
import { Drawn } from './drawn';

interface Props {
  placed: Placed;
  /** Nothing is shown in place of what breaks unless this shows it. */
  renderFallback?: (retry: () => void) => ReactNode;
  onError?: () => void;
}

/** A registered component in its place, whatever the place is. */
export const PlacedView = memo(function PlacedView({ placed, ...failure }: Props) {
  const Component = componentOf(placed.name);
  if (!Component) return null;
  return (
    <ErrorBoundary name={placed.name} {...failure}>
      <Suspense fallback={Component.Fallback && <Component.Fallback {...propsOf(placed)} />}>
        <Component {...propsOf(placed)} />
        <Drawn placeKey={placed.key} />
      </Suspense>
    </ErrorBoundary>
  );
});
