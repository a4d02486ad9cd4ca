import { createSignal } from '@/utils/signal';

const changes = createSignal<void>();
let isEnabled = false;

/** `DownloadManager.enabled`, for the code that must not load the manager to find out. */
export const downloadsEnabled = {
  get: () => isEnabled,
  set(value: boolean) {
    isEnabled = value;
    changes.send();
  },
  subscribe: changes.listen,
};
