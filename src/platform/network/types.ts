export interface Reachability {
  isConnected: boolean;
  /** "wifi", "cellular" and the like. */
  type: string;
}

export interface NetworkPort {
  fetch(): Promise<Reachability>;
  onChange(listener: (state: Reachability) => void): () => void;
}
