export interface Reachability {
  isConnected: boolean;
  /** "wifi", "cellular" and the like. */
  type: string;
}

export interface NetworkPort {
  fetch(): Promise<Reachability>;
  /** A device also tells at once how things stand, and may repeat itself. */
  onChange(listener: (state: Reachability) => void): () => void;
}
