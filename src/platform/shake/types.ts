export interface ShakePort {
  /** Returns a function that unsubscribes. */
  onShake(listener: () => void): () => void;
}
