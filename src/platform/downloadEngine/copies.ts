/*
 * Handles the files of one ledger entry together: the media through the `MediaStore`, the poster
 * and subtitles through `files`. File names come from the entry's ID and language codes, so
 * `entry.subtitles` must list a language before its file is saved, or `removeCopy` and `toRecord`
 * will not find it.
 */
import { files } from '@/platform/files';
import { throwIfAborted } from './abort';
import { getKey, getPosterName, getSubtitleName } from './fileNames';
import type { Entry } from './ledger';
import type { Stream } from './streamLookup';
import type { DownloadEngineRecord, MediaStore, SaveRequest, SubtitleFormat } from './types';

/** The URL of one subtitle file per language. */
export function chooseSubtitles({ subtitles }: Stream, preferred: SubtitleFormat) {
  const urls = new Map<string, string>();
  for (const { lang, language, url, format = '' } of subtitles) {
    const code = lang || language;
    if (!code || !/^(web)?vtt$|^srt$/i.test(format)) continue;
    // The first usable file holds a language's place until one in the preferred format replaces
    // it. If "vtt" is preferred, "webvtt" counts too, because only the ending is compared.
    if (!urls.has(code) || format.toLowerCase().endsWith(preferred)) urls.set(code, url);
  }
  return urls;
}

interface Parts extends Pick<SaveRequest, 'url' | 'signal' | 'onProgress'> {
  subtitles: Map<string, string>;
}

/** Stores the poster, the subtitles and the media, and resolves to the media's location. */
export async function saveCopy(media: MediaStore, entry: Entry, { subtitles, ...request }: Parts) {
  const { id, images, quality, language } = entry;
  // These start alongside the media. `allSettled` holds a failed subtitle back until the media has
  // finished, so it never surfaces as an unhandled rejection.
  const extras = Promise.allSettled([
    // A copy without its poster is still worth having.
    images.thumbnail && files.download(images.thumbnail, getPosterName(id)).catch(() => {}),
    ...[...subtitles].map(([code, url]) => files.download(url, getSubtitleName(id, code))),
  ]);
  // Waits for the extras even when the media fails, so that none is still being written when the
  // caller retries or removes the copy.
  const location = await media
    .save({ ...request, key: getKey(id), quality, language })
    .finally(() => extras);
  // A failed subtitle fails the whole copy.
  for (const result of await extras) if (result.status === 'rejected') throw result.reason;
  // `files.download` gets no signal, so an abort during the extras is noticed only here.
  throwIfAborted(request.signal);
  return location;
}

export async function removeCopy(media: MediaStore, { id, subtitles }: Entry) {
  await media.remove(getKey(id));
  const names = [getPosterName(id), ...subtitles.map(code => getSubtitleName(id, code))];
  await Promise.all(names.map(name => files.remove(name)));
}

/** Local URIs are resolved on each read, because they change from one launch to the next. */
export async function toRecord(media: MediaStore, entry: Entry): Promise<DownloadEngineRecord> {
  const { id, title, extraData, images, state: downloadState, progress, location } = entry;
  const record = { id, title, extraData, images, downloadState, progress, subtitles: {} };
  // Until the copy is complete, the record has no `url` and lists no subtitles.
  if (downloadState !== 'DOWNLOADED' || !location) return record;

  const subtitles: [string, string][] = [];
  for (const code of entry.subtitles) {
    const uri = await files.getUri(getSubtitleName(id, code));
    // A language whose file has no URI is left out of the record.
    if (uri) subtitles.push([code, uri]);
  }
  return {
    ...record,
    url: await media.getPlayableUrl(location),
    images: { thumbnail: (await files.getUri(getPosterName(id))) ?? images.thumbnail },
    subtitles: Object.fromEntries(subtitles),
  };
}
