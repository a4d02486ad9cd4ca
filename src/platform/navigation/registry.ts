import { crashReporter } from '@/platform/crashReporter';
import type { Options, Props, ScreenComponent, WrappedScreen } from './types';

interface Registration {
  wrapped: () => WrappedScreen;
  bare: () => ScreenComponent;
}

const registrations = new Map<string, Registration>();
const components = new Map<string, WrappedScreen>();

export function registerComponent(
  name: string,
  wrapped: Registration['wrapped'],
  bare: Registration['bare'],
) {
  registrations.set(name, { wrapped, bare });
  components.delete(name);
}

/** The same component at each call: another one would lose the state of what is on screen. */
export function componentOf(name: string) {
  const known = components.get(name);
  if (known) return known;
  const component = registrations.get(name)?.wrapped();
  if (component) components.set(name, component);
  return component;
}

export function staticOptionsOf(name: string, props: Props): Options | undefined {
  try {
    const options = registrations.get(name)?.bare().options;
    return typeof options === 'function' ? options(props) : options;
  } catch (error) {
    // Read while the whole app is drawn, which one screen must not bring down.
    crashReporter.captureException(error, { extra: { screen: name } });
    return undefined;
  }
}
