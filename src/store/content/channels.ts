import type { ProgrammesResponse } from '@/api/content';
import {
  type ContentId,
  type ContentItem,
  type EPGChannelItem,
  type EPGProgrammeItem,
  isContentEPG,
  isContentEPGLive,
} from '@/api/contentModel';
import { uniqueBy } from '@/store/lists';
import { normalizeEPGProgrammes } from './normalize';
import type { ContentState } from './types';

/** Stored programmes win over fresh ones with the same id. */
const mergeProgrammes = (stored: EPGProgrammeItem[], fresh: EPGProgrammeItem[]) =>
  uniqueBy([...stored, ...fresh], ({ id }) => id).sort(
    (one, other) => one.startDate - other.startDate,
  );

/** The channels of a bucket with freshly fetched programmes, by item key. */
export function normalizeEPGProgrammeResponse(
  { buckets, contents }: ContentState,
  channels: ProgrammesResponse['channels'],
  bucketId: string,
) {
  const updated: Record<string, EPGChannelItem> = {};
  for (const key of buckets[bucketId]?.contentList ?? []) {
    const channel = contents[key];
    const fresh = isContentEPG(channel) && channels[channel.channelId];
    if (!fresh) continue;
    const programmes = mergeProgrammes(channel.programmes, normalizeEPGProgrammes(fresh));
    updated[key] = { ...channel, programmes };
  }
  return updated;
}

/** The on-demand videos of a channel's programmes, without duplicates. */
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

/** The items that change when channels are added to or removed from the favourites. */
export function getFavouriteChannels(
  contents: ContentState['contents'],
  channelIds: ContentId[],
  favourite: boolean,
) {
  const ids = new Set(channelIds.map(String));
  const changed: ContentState['contents'] = {};
  for (const [key, item] of Object.entries(contents)) {
    if (isContentEPG(item) && ids.has(String(item.channelId))) {
      changed[key] = { ...item, favourite };
    } else if (isContentEPGLive(item) && ids.has(String(item.programmingInfo?.channelId))) {
      changed[key] = { ...item, favouriteChannel: favourite };
    }
  }
  return changed;
}
