import {
  type ContentItem,
  getContentKey,
  getVideoPlaybackState,
  isContentEPG,
  isContentSectionLink,
  isContentVod,
  isPlaylist,
  type VideoStates,
} from '@/api/contentModel';
import { dates } from '@/platform/dates';
import { convertToDay, getFormatedStartDate } from '@/services/dates';
import type { RootState } from '@/store/slices';
import { getContentStartDate } from './baseSelectors';

// Agreed parts of this slice's interface that no screen uses yet.

/** The data of a video card. */
export interface VideoInfo extends ContentItem {
  state: VideoStates;
  posterUrl: string;
}

export function transformBucketToVideoInfo(item: ContentItem): VideoInfo {
  const hasPoster = !isContentSectionLink(item) && !isContentEPG(item);
  return {
    ...item,
    ...(isContentVod(item) && { watchProgress: item.watchProgress ?? 0 }),
    state: getVideoPlaybackState(item),
    posterUrl: (hasPoster && item.posterUrl) || '',
  };
}

export const transformBucketToPlaylistInfo = (playlist: ContentItem) => ({
  id: playlist.id,
  title: playlist.title,
  description: playlist.description ?? '',
  coverUrl: playlist.smallCoverUrl,
  count: playlist.videosCount ?? playlist.vodCount,
});

/** The mean height of the cards in a list of buckets. */
export function calculateTranslateYDistance(
  buckets: { type: string }[],
  videoCardHeight: number,
  playlistCardHeight: number,
) {
  const heights = buckets.map(bucket =>
    isPlaylist(bucket) ? playlistCardHeight : videoCardHeight,
  );
  return heights.reduce((sum, height) => sum + height, 0) / buckets.length;
}

/** The parts of a schedule; each is also a label key. */
type ScheduleSubSection = 'liveThisWeek' | 'nextWeek' | 'later';

export function getScheduleBucketSubSection(date: number): ScheduleSubSection {
  const week = dates.startOfWeek(date);
  const now = Date.now();
  if (week === dates.startOfWeek(now)) return 'liveThisWeek';
  return week === dates.startOfWeek(dates.addDays(now, 7)) ? 'nextWeek' : 'later';
}

interface ScheduleBucket {
  bucketId: string;
  contentList: (ContentItem | string)[];
}

/** Finds the first bucket of each part of the schedule: this week, next week and later. */
export function getScheduleSubSections(state: RootState, buckets: ScheduleBucket[]) {
  const seen = new Set<ScheduleSubSection>();
  const subSections: Record<string, { label: ScheduleSubSection }> = {};
  for (const { bucketId, contentList } of buckets) {
    const [first] = contentList;
    if (!first) continue;
    const key = typeof first === 'string' ? first : getContentKey(first);
    const label = getScheduleBucketSubSection(getContentStartDate(state, key) ?? 0);
    if (seen.has(label)) continue;
    seen.add(label);
    subSections[bucketId] = { label };
  }
  return subSections;
}

/** The day of the first item that has a start date, or ''. */
export function getScheduleBucketTitle(language: string, items: ContentItem[]) {
  const startDate = items.find(item => item.startDate)?.startDate;
  return startDate ? getFormatedStartDate(language, startDate) : '';
}

interface DayGroup {
  /** Midnight of the day; 0 for videos without a date. */
  timestamp: number;
  videos: ContentItem[];
}

const getTime = ({ watchedAt }: ContentItem) => (watchedAt ? new Date(watchedAt).getTime() : 0);

/** Sorts in place, most recently watched first. */
export const sortVodsByWatchedAt = (videos: ContentItem[]) =>
  videos.sort((one, other) =>
    one.watchedAt && other.watchedAt ? getTime(other) - getTime(one) : 0,
  );

export function groupVideosByDay(videos: ContentItem[]) {
  const groups: DayGroup[] = [];
  for (const video of sortVodsByWatchedAt([...videos])) {
    const timestamp = video.watchedAt ? convertToDay(getTime(video)) : 0;
    const last = groups.at(-1);
    if (last?.timestamp === timestamp) last.videos.push(video);
    else groups.push({ timestamp, videos: [video] });
  }
  return groups;
}

/** Splits each day's videos into rows of `rowSize - 1`. */
export const getTvDayRows = (groups: DayGroup[], rowSize: number) =>
  groups.map(({ timestamp, videos }) => {
    const length = Math.max(1, rowSize - 1);
    const rows = Array.from({ length: Math.ceil(videos.length / length) }, (_, row) =>
      videos.slice(row * length, (row + 1) * length),
    );
    return { timestamp, videos: rows };
  });
