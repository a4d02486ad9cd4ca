/*
 * Keeps a set of listeners per event name and calls them synchronously, in the order they were
 * added.
 */
import { crashReporter } from '@/platform/crashReporter';
import type { EventListener, EventManagerPort } from './types';

const listeners = new Map<string, Set<EventListener>>();

export const EventManager: EventManagerPort = {
  addListener(name, listener) {
    listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
    return { remove: () => EventManager.removeListener(name, listener) };
  },
  removeListener(name, listener) {
    listeners.get(name)?.delete(listener);
  },
  emit(name, payload) {
    // The copy fixes who is called in this round, even if a listener adds or removes others.
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(payload);
      } catch (error) {
        crashReporter.captureException(error);
      }
    }
  },
};
