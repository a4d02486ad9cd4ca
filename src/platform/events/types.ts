export type EventListener = (payload?: unknown) => void;

/** Events by name for the whole process. */
export interface EventManagerPort {
  addListener(name: string, listener: EventListener): { remove(): void };
  removeListener(name: string, listener: EventListener): void;
  emit(name: string, payload?: unknown): void;
}
