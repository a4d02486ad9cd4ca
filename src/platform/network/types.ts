export interface Reachability {
  isConnected: boolean;
  /** "wifi", "cellular" and the like. */
  type: string;
}

export interface NetworkPort {
  fetch(): Promise<Reachability>;
  /** On a device the listener also fires on subscription, and may repeat a state. */
  onChange(listener: (state: Reachability) => void): () => void;
}
