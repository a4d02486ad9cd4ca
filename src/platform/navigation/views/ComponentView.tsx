import { memo, type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from '@/platform/crashReporter/ErrorBoundary';
import { getComponent } from '../registry';
import { getProps } from '../resolveOptions';
import type { ComponentNode } from '../tree';
import { MountReporter } from './MountReporter';

interface Props {
  node: ComponentNode;
  /** Without a fallback, a crashed component renders nothing. */
  renderFallback?: (retry: () => void) => ReactNode;
  onError?: () => void;
}

/** Renders a registered component inside its own error boundary. */
export const ComponentView = memo(function ComponentView({ node, ...failure }: Props) {
  const Component = getComponent(node.name);
  if (!Component) return null;
  return (
    <ErrorBoundary name={node.name} {...failure}>
      <Suspense fallback={Component.Fallback && <Component.Fallback {...getProps(node)} />}>
        <Component {...getProps(node)} />
        <MountReporter nodeKey={node.key} />
      </Suspense>
    </ErrorBoundary>
  );
});
