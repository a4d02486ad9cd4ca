import type { ProgrammesAnswer } from '../../api/content';
import {
  type ContentItem,
  type EPGChannelItem,
  type EPGProgrammeItem,
  isContentEPG,
} from '../../api/contentModel';
import { normalizeEPGProgrammes } from './normalize';
import type { ContentState } from './types';

/** One programme for each id, of which the first counts, by their start. */
function merged(stored: EPGProgrammeItem[], fresh: EPGProgrammeItem[]) {
  const known = new Set(stored.map(({ id }) => id));
  const added = fresh.filter(({ id }) => !known.has(id) && known.add(id));
  return [...stored, ...added].sort((one, other) => one.startDate - other.startDate);
}

/** The channels of a bucket with freshly fetched programmes, by item key. */
export function normalizeEPGProgrammeResponse(
  { buckets, contents }: ContentState,
  channels: ProgrammesAnswer['channels'],
  bucketId: string,
) {
  const updated: Record<string, EPGChannelItem> = {};
  for (const key of buckets[bucketId]?.contentList ?? []) {
    const channel = contents[key];
    if (!isContentEPG(channel)) continue;
    const fresh = normalizeEPGProgrammes(channels[channel.channelId] ?? []);
    updated[key] = { ...channel, programmes: merged(channel.programmes, fresh) };
  }
  return updated;
}

/** The videos behind a channel's programmes, each once. */
export function transformEPGContentToVods({ programmes }: EPGChannelItem): ContentItem[] {
  const videos = new Map<EPGProgrammeItem['vodId'], ContentItem>();
  for (const { vodId, episode, description, thumbnailUrl, duration = 0 } of programmes) {
    if (!vodId || videos.has(vodId)) continue;
    videos.set(vodId, {
      id: vodId,
      type: 'VOD',
      title: episode,
      description,
      thumbnailUrl,
      duration: duration / 1000,
      favourite: false,
    });
  }
  return [...videos.values()];
}
