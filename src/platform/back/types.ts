/** Answers true when it has dealt with the press, and nobody after it hears of it. */
export type BackHandler = () => boolean;

/** The hardware back button and the browser's: the newest handler is asked first. */
export interface BackPort {
  onBack(handler: BackHandler): () => void;
}
