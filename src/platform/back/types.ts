/** Returns true when it has handled the press, which skips the remaining handlers. */
export type BackHandler = () => boolean;

/** The hardware or browser back button. Handlers run newest first. */
export interface BackPort {
  onBack(handler: BackHandler): () => void;
}
