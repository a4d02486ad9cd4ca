import type { ValueOf } from '@/utils/valueOf';

export const DownloadQualities = { HIGH: 'HIGH', MEDIUM: 'MEDIUM', LOW: 'LOW' } as const;
export type DownloadQualities = ValueOf<typeof DownloadQualities>;

export type DownloadEngineState = 'DOWNLOADED' | 'DOWNLOADING' | 'ERROR' | 'PAUSED';
export type SubtitleFormat = 'srt' | 'vtt';

export interface DownloadEngineConfig {
  /** The URL of the API version that serves "/stream/vod". */
  baseUrl: string;
  realmId: string;
  apiKey: string;
  app: string;
}

export interface NewDownload {
  id: string;
  title: string;
  quality: DownloadQualities;
  /** The audio language, such as "eng". Without a match the stream's default is stored. */
  language: string;
  /** Stored and returned as it is. */
  extraData: Record<string, unknown>;
  images: { thumbnail?: string };
  /** Preferred where the backend has a language in both formats. */
  subtitleFormat: SubtitleFormat;
}

export interface DownloadEngineRecord extends Pick<NewDownload, 'id' | 'title' | 'extraData'> {
  downloadState: DownloadEngineState;
  /** From 0 to 1. */
  progress: number;
  /** What the player loads; only a complete copy has it. */
  url?: string;
  /** The remote image until the copy is complete. */
  images: { thumbnail?: string };
  /** Local URIs by language. */
  subtitles: Record<string, string>;
}

export interface DownloadEngineEvents {
  downloadUpdate: { id: string; state: DownloadEngineState; progress: number };
  /** The backend has refused this token, and the engine waits for `setToken`. */
  tokenExpired: [token: string];
}

/** Keeps videos on the device. Downloads run one at a time, and continue after a restart. */
export interface DownloadEngine {
  setup(config: DownloadEngineConfig): void;
  /** Without a token, unfinished downloads pause. */
  setToken(token: string): void;
  /** Without a choice, as after a log-out, a queued download keeps the last one made for it. */
  setWiFiOnlyDownloads(isWifiOnly: boolean | undefined): void;
  addListener<Name extends keyof DownloadEngineEvents>(
    name: Name,
    listener: (payload: DownloadEngineEvents[Name]) => void,
  ): () => void;
  /** Resolves once the download is queued. Only a failed download of the same id is replaced. */
  addDownload(download: NewDownload): Promise<void>;
  /** Newest first. */
  getAllDownloads(): Promise<DownloadEngineRecord[]>;
  getDownloads(state: DownloadEngineState): Promise<DownloadEngineRecord[]>;
  getDownload(id: string): Promise<DownloadEngineRecord>;
  /** Rejects with the code "deleteError" when the files cannot be removed. */
  removeDownload(id: string): Promise<void>;
}

export interface SaveRequest extends Pick<NewDownload, 'quality' | 'language'> {
  /** Names the copy, and is safe as a file name. */
  key: string;
  /** An HLS playlist. */
  url: string;
  signal: AbortSignal;
  onProgress(fraction: number): void;
}

/** Where a platform keeps the audio and video of its downloads. */
export interface MediaStore {
  /** Resolves to the copy's location. Nothing is written once the promise has settled. */
  save(request: SaveRequest): Promise<string>;
  getPlayableUrl(location: string): Promise<string>;
  /** Removes a complete or partial copy, if there is one. */
  remove(key: string): Promise<void>;
}
