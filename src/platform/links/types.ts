/** Addresses that leave the app, and links that open something inside it. */
export interface LinksPort {
  canOpen(url: string): Promise<boolean>;
  /** Rejects when nothing can open the address. */
  open(url: string): Promise<void>;
  /** The link that started the app. */
  initialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onUrl(listener: (url: string) => void): () => void;
}
