/** The server responded, but not with the file. When it does not respond, another error is thrown. */
export class DownloadError extends Error {
  constructor(readonly status: number) {
    super(`Download failed with status ${status}`);
  }
}
