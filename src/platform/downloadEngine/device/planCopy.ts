import { parse, stringify, types } from 'hls-parser';
import { sendRequest } from '@/platform/http';
import { chooseAudio, chooseVariant } from '../chooseTracks';
import { PermanentError } from '../errors';
import type { SaveRequest } from '../types';

export const ENTRY_PLAYLIST = 'index.m3u8';
const PLAYLIST_TIMEOUT = 20_000;
/** Players pick a demuxer by the extension, so a known one is kept. */
const EXTENSION = /\.(ts|m4s|mp4|m4a|m4v|aac|ac3|ec3|mp3|vtt|webvtt)$/i;
/** A second of each kind of track, as a rough share of the bytes. */
const WEIGHTS = { main: 1, audio: 0.2, subtitles: 0.001 };

export interface PlannedFile {
  url: string;
  name: string;
  /** Its share of the progress, relative to the other files. */
  weight: number;
}

/** Every name in it is generated: no text from a playlist becomes part of a path. */
export interface Plan {
  /** The local playlists by file name. */
  playlists: Map<string, string>;
  files: PlannedFile[];
}

function resolveUrl(uri: string, base: string) {
  const { href, protocol } = new URL(uri, base);
  if (!/^https?:$/.test(protocol)) throw new PermanentError(`Cannot download from ${protocol}`);
  return href;
}

async function fetchPlaylist(url: string) {
  const request = { method: 'GET', headers: {}, timeout: PLAYLIST_TIMEOUT };
  const response = await sendRequest(url, request);
  if (!response.ok) throw new Error(`The playlist failed with status ${response.status}`);
  // Relative URIs refer to the URL after any redirect.
  return { playlist: parse(await response.text()), base: response.url || url };
}

/** Points a media playlist at local files. Byte ranges of one file stay ranges of one copy. */
function localize(source: types.MediaPlaylist, base: string, track: string, weight: number) {
  if (!source.endlist || source.segments.length === 0) {
    throw new PermanentError('The stream is live or empty');
  }
  const files = new Map<string, PlannedFile>();
  function addFile(uri: string, seconds: number) {
    const url = resolveUrl(uri, base);
    const extension = new URL(url).pathname.match(EXTENSION)?.[0].toLowerCase() ?? '';
    const file = files.get(url) ?? { url, name: `${track}-${files.size}${extension}`, weight: 0 };
    file.weight += seconds * weight;
    files.set(url, file);
    return file.name;
  }

  const segments = source.segments.map(({ key, map, uri, duration, byterange, discontinuity }) => {
    if (key && key.method !== 'NONE') throw new PermanentError('The stream is encrypted');
    return new types.Segment({
      map: map && new types.MediaInitializationSection({ ...map, uri: addFile(map.uri, 0) }),
      uri: addFile(uri, duration),
      duration,
      byterange,
      discontinuity,
    });
  });
  const { version, targetDuration, independentSegments } = source;
  const local = new types.MediaPlaylist({
    version,
    targetDuration,
    independentSegments,
    playlistType: 'VOD',
    endlist: true,
    segments,
  });
  return { text: stringify(local), files: [...files.values()] };
}

/** Reads the playlists, and plans a copy with one variant, one audio track and all subtitles. */
export async function planCopy(request: Pick<SaveRequest, 'url' | 'quality' | 'language'>) {
  const { playlist: master, base } = await fetchPlaylist(request.url);
  if (!master.isMasterPlaylist) {
    const { text, files } = localize(master, base, 'main', WEIGHTS.main);
    return { playlists: new Map([[ENTRY_PLAYLIST, text]]), files } satisfies Plan;
  }

  const playable = master.variants.filter(({ isIFrameOnly }) => !isIFrameOnly);
  const withVideo = playable.filter(({ resolution }) => resolution);
  const variant = chooseVariant(withVideo.length > 0 ? withVideo : playable, request.quality);
  if (!variant) throw new PermanentError('The stream has no variant');
  const audio = chooseAudio(variant.audio, request.language, ({ isDefault }) => isDefault);

  const tracks = [
    { name: 'main', weight: WEIGHTS.main, owner: variant },
    { name: 'audio', weight: WEIGHTS.audio, owner: audio },
    ...variant.subtitles.map((owner, index) => ({
      name: `subtitles${index}`,
      weight: WEIGHTS.subtitles,
      owner,
    })),
  ];
  const localTracks = await Promise.all(
    tracks.map(async ({ name, weight, owner }) => {
      // An audio rendition without a URI is part of the variant's own segments.
      if (!owner?.uri) return [];
      const remote = await fetchPlaylist(resolveUrl(owner.uri, base));
      if (remote.playlist.isMasterPlaylist) throw new PermanentError('The playlists are nested');
      owner.uri = `${name}.m3u8`;
      return [{ uri: owner.uri, ...localize(remote.playlist, remote.base, name, weight) }];
    }),
  ).then(lists => lists.flat());

  variant.audio = audio ? [Object.assign(audio, { isDefault: true, autoselect: true })] : [];
  variant.video = [];
  const { version, independentSegments } = master;
  const local = new types.MasterPlaylist({ version, independentSegments, variants: [variant] });
  return {
    playlists: new Map([
      [ENTRY_PLAYLIST, stringify(local)],
      ...localTracks.map(({ uri, text }) => [uri, text] as const),
    ]),
    files: localTracks.flatMap(({ files }) => files),
  } satisfies Plan;
}
