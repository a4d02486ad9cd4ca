import { Component, type ReactNode } from 'react';
import { crashReporter } from '.';

interface Props {
  /** Identifies the subtree in the crash report. */
  name: string;
  children: ReactNode;
  /** Without a fallback, a failed subtree renders nothing. */
  renderFallback?: (retry: () => void) => ReactNode;
  onError?: () => void;
  /** A failed subtree is rendered again when this changes, for example with refreshed data. */
  resetKey?: unknown;
}

interface State {
  hasFailed: boolean;
  resetKey?: unknown;
}

/** Reports a render error and keeps it from unmounting anything outside this subtree. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ resetKey }: Props, state: State) {
    return Object.is(resetKey, state.resetKey) ? null : { hasFailed: false, resetKey };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error, { extra: { screen: this.props.name } });
    this.props.onError?.();
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderFallback?.(this.retry) ?? null;
  }
}
