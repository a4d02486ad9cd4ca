/** Persistent strings by key. A missing key returns null. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** Never rejects: a failed write is kept in memory, and retried after a while and with each write. */
export interface StoragePort extends KeyValueStore {
  /** Reports whether writes are failing, on subscription and on each change. */
  onFailing(listener: (failing: boolean) => void): () => void;
}
