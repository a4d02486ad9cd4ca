import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { ErrorBoundary } from '@/platform/crashReporter/ErrorBoundary';

type Props = Pick<ComponentProps<typeof ErrorBoundary>, 'name' | 'resetKey' | 'children'>;

const renderSpacer = () => (
  <View style={{ height: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }} />
);

/** An error boundary for content at the top of the page: its fallback keeps the rest below the top bar. */
export const TopBoundary = (props: Props) => (
  <ErrorBoundary {...props} renderFallback={renderSpacer} />
);
