/** A folder that the app keeps for itself on the device. Names are those of files, without a path. */
export interface FilesPort {
  /** What pictures and fonts are loaded from, when the file is there. */
  getUri(name: string): Promise<string | undefined>;
  /** Fetches past any cache. Until the whole file has come, the folder stays as it was. */
  download(url: string, name: string): Promise<void>;
  readText(name: string): Promise<string | undefined>;
  writeText(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}
