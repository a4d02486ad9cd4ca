import type { EPGChannel, EPGProgrammeItem, RawProgramme } from '@/api/contentModel';
import type { EPGResponse } from '@/api/epg';
import { convertISOToUnix } from '@/services/dates';

const normalizeProgramme = ({ id, ...programme }: RawProgramme): EPGProgrammeItem => ({
  ...programme,
  id: id ?? undefined,
  startDate: convertISOToUnix(programme.startDate),
  endDate: convertISOToUnix(programme.endDate),
});

const toTimestamp = (date?: string) => (date ? convertISOToUnix(date) : undefined);

function normalizeData({ channels, pagingResponse, programmePagingResponse }: EPGResponse) {
  const data: Record<number, EPGChannel> = {};
  for (const channel of channels) {
    data[channel.channelId] = {
      ...channel,
      programmes: channel.programmes.map(normalizeProgramme),
    };
  }
  const from = toTimestamp(programmePagingResponse?.from);
  const to = toTimestamp(programmePagingResponse?.to);
  return {
    // A repeated channel would give two rows the same key.
    ids: [...new Set(channels.map(({ channelId }) => channelId))],
    data,
    canFetchMore: pagingResponse.moreDataAvailable,
    lastSeen: pagingResponse.lastSeen,
    from,
    to,
    length: from && to && to - from,
  };
}

const transformProgrammeToExternalEPG = (programme: EPGProgrammeItem) => ({
  description: programme.description,
  duration: programme.duration,
  id: programme.id,
  startTime: programme.startDate,
  thumbnailImage: programme.thumbnailUrl,
  title: programme.episode,
});

const transformChannelToExternalEPGList = ({ programmes }: EPGChannel) =>
  programmes.map(transformProgrammeToExternalEPG);

export const EPGTransformers = {
  normalizeData,
  transformProgrammeToExternalEPG,
  transformChannelToExternalEPGList,
};
