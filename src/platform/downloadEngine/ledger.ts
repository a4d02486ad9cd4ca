import { files } from '@/platform/files';
import * as s from '@/utils/schema';
import { DownloadQualities } from './types';

const FILE = 'downloads.json';

const entrySchema = s.object({
  id: s.string,
  title: s.string,
  quality: s.oneOf(DownloadQualities),
  language: s.string,
  extraData: s.withDefault(s.anyObject, {}),
  images: s.object({ thumbnail: s.optional(s.string) }),
  subtitleFormat: s.oneOf(['srt', 'vtt']),
  state: s.oneOf(['DOWNLOADED', 'DOWNLOADING', 'ERROR', 'PAUSED']),
  progress: s.withDefault(s.number, 0),
  isWifiOnly: s.optional(s.boolean),
  /** The user has deleted the download, and its files may still be there. */
  isDeleted: s.optional(s.boolean),
  /** The languages that may have a subtitle file. */
  subtitles: s.array(s.string),
  /** Where the media store has the complete copy. */
  location: s.optional(s.string),
});
export type Entry = s.Infer<typeof entrySchema>;

/** The downloads, newest first. Only the ledger says whether a copy is complete. */
export const readLedger = async (): Promise<Entry[]> =>
  s.tryParseJson(s.array(entrySchema), await files.readText(FILE)) ?? [];

export const writeLedger = (entries: Entry[]) => files.writeText(FILE, JSON.stringify(entries));
