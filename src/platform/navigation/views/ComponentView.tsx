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
export function ComponentView({ node, ...failure }: Props) {
  const { key, id, name, props } = node;
  return (
    <ErrorBoundary name={name} {...failure}>
      <RegisteredComponent nodeKey={key} id={id} name={name} props={props} />
    </ErrorBoundary>
  );
}

type RegisteredProps = Pick<ComponentNode, 'id' | 'name' | 'props'> & { nodeKey: string };

/** Takes no options, so that a new title or orientation does not re-render a whole screen. */
const RegisteredComponent = memo(function RegisteredComponent(node: RegisteredProps) {
  const Component = getComponent(node.name);
  if (!Component) return null;
  return (
    <Suspense fallback={Component.Fallback && <Component.Fallback {...getProps(node)} />}>
      <Component {...getProps(node)} />
      <MountReporter nodeKey={node.nodeKey} />
    </Suspense>
  );
});
