import { Platform } from 'react-native';
import {
  type AudioTrack,
  type SelectedTrack,
  SelectedTrackType,
  type TextTrack,
} from 'react-native-video';
import type { MediaTrack } from '../types';

/** Android makes up such a title for a subtitle track that has none. */
const MADE_UP_TITLE = /^Track \d+$/;

export const toMediaTrack = ({ index, language, title }: AudioTrack | TextTrack): MediaTrack => ({
  id: String(index),
  language: language && language !== 'und' ? language : '',
  label: title && !MADE_UP_TITLE.test(title) ? title : undefined,
});

export const toIndexSelection = (id: string): SelectedTrack => ({
  type: SelectedTrackType.INDEX,
  value: Number(id),
});

export function toTextSelection(track?: MediaTrack): SelectedTrack {
  if (!track) return { type: SelectedTrackType.DISABLED };
  // Android lists subtitles across their groups, but looks for an index within each group.
  if (Platform.OS === 'android') {
    if (track.label) return { type: SelectedTrackType.TITLE, value: track.label };
    if (track.language) return { type: SelectedTrackType.LANGUAGE, value: track.language };
  }
  return toIndexSelection(track.id);
}
