/** Outgoing URLs and incoming deep links. */
export interface LinksPort {
  /** Rejects when no app can open the URL. */
  open(url: string): Promise<void>;
  /** The link that started the app. */
  initialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onUrl(listener: (url: string) => void): () => void;
  /** Passes the link for which Android has re-created the UI, if any, to the `onUrl` listeners. */
  checkRelaunchUrl(): Promise<void>;
}
