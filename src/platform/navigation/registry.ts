import { crashReporter } from '@/platform/crashReporter';
import type { Options, Props, WrappedScreen } from './types';

const components = new Map<string, WrappedScreen>();

export const registerComponent = (name: string, component: WrappedScreen) =>
  void components.set(name, component);

export const getComponent = (name: string) => components.get(name);

export function getStaticOptions(name: string, props: Props): Options | undefined {
  try {
    const options = getComponent(name)?.options;
    return typeof options === 'function' ? options(props) : options;
  } catch (error) {
    // Options are read while the root renders, where one screen's error would crash the app.
    crashReporter.captureException(error, { extra: { screen: name } });
    return undefined;
  }
}
