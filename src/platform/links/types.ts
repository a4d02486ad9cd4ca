/** Addresses that leave the app, and addresses of the app's own scheme that open it. */
export interface LinksPort {
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  initialUrl(): Promise<string | null>;
  onUrl(listener: (url: string) => void): () => void;
}
