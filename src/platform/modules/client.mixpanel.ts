/*
 * Wraps the Mixpanel SDK in a client whose methods return at once, while their SDK calls run one
 * after another. `open` resolves once the SDK is initialised, and each client has its own queue.
 */
import { Mixpanel } from 'mixpanel-react-native';
import { crashReporter } from '@/platform/crashReporter';
import type { MixpanelModule } from './types';

const TRACK_AUTOMATIC_EVENTS = false;

export const mixpanel: MixpanelModule = {
  async open(token) {
    const sdk = new Mixpanel(token, TRACK_AUTOMATIC_EVENTS);
    await sdk.init();

    // An alias has to read the current id first, and later calls must not overtake it.
    let queue: Promise<unknown> = Promise.resolve();
    const enqueue = (call: () => unknown) => {
      // The catch is part of the chain, so a failed call is reported and the next one still runs.
      queue = queue.then(call).catch(crashReporter.captureException);
    };
    return {
      alias: id =>
        enqueue(async () => {
          const currentId = await sdk.getDistinctId();
          // An id that is already current has no other history to link.
          if (currentId !== id) sdk.alias(id, currentId);
        }),
      identify: id => enqueue(() => sdk.identify(id)),
      reset: () => enqueue(() => sdk.reset()),
      register: properties => enqueue(() => sdk.registerSuperProperties(properties)),
      track: (name, properties) => enqueue(() => sdk.track(name, properties)),
      timeEvent: name => enqueue(() => sdk.timeEvent(name)),
    };
  },
};
