export interface SharePlayPort {
  /** When false, no session is ever reported. */
  isAvailable: boolean;
  /** The event comes from another participant's device, so its shape is not guaranteed. */
  onNewSession(listener: (event: unknown) => void): () => void;
}
