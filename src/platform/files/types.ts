/** A private folder of the app. Names are file names without a path. */
export interface FilesPort {
  /** The URI to load an image or font from, or undefined when the file does not exist. */
  getUri(name: string): Promise<string | undefined>;
  /**
   * Bypasses caches, and replaces an existing file only once the download is complete. Rejects with a
   * `DownloadError` if the server refuses the file.
   */
  download(url: string, name: string): Promise<void>;
  readText(name: string): Promise<string | undefined>;
  writeText(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}
