export interface Transfer {
  url: string;
  path: string;
  signal: AbortSignal;
  onProgress(fraction: number): void;
}

/** The folder of all downloads. A path is a download's folder, or "<folder>/<file>". */
export interface Disk {
  /** How many transfers may be handed over at once. */
  maxTransfers: number;
  exists(path: string): boolean;
  readText(path: string): Promise<string | undefined>;
  /** Creates the file's folder too. */
  writeText(path: string, text: string): void;
  /** The file exists only once it is complete. Rejects when the signal aborts. */
  download(transfer: Transfer): Promise<void>;
  removeFolder(path: string): void;
  getPlayableUrl(path: string): Promise<string>;
}
