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

/** Cached, because a new component type would remount the screen. */
export function getComponent(name: string) {
  const cached = components.get(name);
  if (cached) return cached;
  const component = registrations.get(name)?.wrapped();
  if (component) components.set(name, component);
  return component;
}

export function getStaticOptions(name: string, props: Props): Options | undefined {
  try {
    const options = registrations.get(name)?.bare().options;
    return typeof options === 'function' ? options(props) : options;
  } catch (error) {
    // Options are read while the root renders, where one screen's error would crash the app.
    crashReporter.captureException(error, { extra: { screen: name } });
    return undefined;
  }
}
