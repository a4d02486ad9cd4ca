/** Texts by key that stay on the device. A key that holds nothing answers null. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** Never rejects: what the device fails to save is kept in memory and saved at a later write. */
export interface StoragePort extends KeyValueStore {
  /** Hears at once, and at each change, whether something is kept in memory only. */
  onFailing(listener: (failing: boolean) => void): () => void;
}
