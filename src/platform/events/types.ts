/**
 * Contract of an event emitter with string names, whose listeners get one optional, untyped
 * payload.
 */
export type EventListener = (payload?: unknown) => void;

/** An app-wide event emitter. */
export interface EventManagerPort {
  addListener(name: string, listener: EventListener): { remove(): void };
  removeListener(name: string, listener: EventListener): void;
  emit(name: string, payload?: unknown): void;
}
