import type { EContentType } from '@/api/contentModel';
import type { ValueOf } from '@/utils/valueOf';

export const DownloadStates = {
  DOWNLOADED: 'DOWNLOADED',
  DOWNLOADING: 'DOWNLOADING',
  ERROR: 'ERROR',
  NOT_DOWNLOADED: 'NOT_DOWNLOADED',
  PAUSED: 'PAUSED',
} as const;
export type DownloadStates = ValueOf<typeof DownloadStates>;

/** The fields that are available as soon as a download starts. */
export interface StartedDownload {
  description: string;
  downloadState: DownloadStates;
  /** Seconds. */
  duration: number;
  id: string;
  /** From 0 to 1. */
  progress: number;
  thumbnailUrl: string;
  title: string;
  /** Where the user left the video, in seconds. */
  watchProgress?: number;
}

export interface DownloadItem extends StartedDownload {
  extraData: Record<string, unknown>;
  favourite: false;
  isDownloadable: true;
  subtitles: { language: string; uri: string; format: 'srt' | 'vtt' }[];
  type: typeof EContentType.VOD;
  url: string;
}

export interface DownloadSliceState {
  data: Record<string, StartedDownload | DownloadItem>;
  /** Newest first. */
  ids: string[];
  isFetching: boolean;
}
