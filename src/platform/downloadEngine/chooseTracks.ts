import { findTrack } from '@/platform/videoEngine/tracks';
import type { DownloadQualities } from './types';

/** "MEDIUM" is the middle variant, or the lower of the two in the middle. */
export function chooseVariant<Variant extends { bandwidth: number }>(
  variants: readonly Variant[],
  quality: DownloadQualities,
) {
  const sorted = [...variants].sort((a, b) => a.bandwidth - b.bandwidth);
  const last = sorted.length - 1;
  return sorted[{ LOW: 0, MEDIUM: Math.floor(last / 2), HIGH: last }[quality]];
}

/** The track of the wanted language, or else the default one, or else the first. */
export function chooseAudio<Track extends { language?: string }>(
  tracks: readonly Track[],
  wanted: string,
  isDefault: (track: Track) => boolean,
) {
  const candidates = tracks.map(({ language = '' }, index) => ({ id: String(index), language }));
  const match = findTrack(candidates, wanted);
  return match ? tracks[Number(match.id)] : (tracks.find(isDefault) ?? tracks[0]);
}
