/*
 * Catches errors thrown while its children render, reports them under the given name, and shows
 * `renderFailure` or nothing instead. Errors in event handlers do not reach it.
 */
import { Component, type ReactNode } from 'react';
import { crashReporter } from '../../crashReporter';

interface Props {
  /** What is guarded, for the report. */
  name: string;
  children: ReactNode;
  renderFailure?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
}

/** What breaks in here stays in here. */
export class Guard extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error, { extra: { screen: this.props.name } });
    this.props.onFailure?.();
  }

  /**
   * An arrow function keeps `this` when handed to `renderFailure`. Children that throw again bring
   * the failure back.
   */
  retry = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderFailure?.(this.retry) ?? null;
  }
}
