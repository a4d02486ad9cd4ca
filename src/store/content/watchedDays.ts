/*
 * Turns a flat list of videos into day groups, latest first, and then into rows for a grid.
 * `groupVideosByDay` sorts and groups; `getTvDayRows` takes its result.
 */
import type { ContentItem } from '@/api/contentModel';
import { convertToDay } from '@/services/dates';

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
  // The copy protects the caller's array, which the sort would otherwise reorder.
  for (const video of sortVodsByWatchedAt([...videos])) {
    const timestamp = video.watchedAt ? convertToDay(getTime(video)) : 0;
    // Only the last group is compared, so the videos of a day must be adjacent.
    const last = groups.at(-1);
    if (last?.timestamp === timestamp) last.videos.push(video);
    else groups.push({ timestamp, videos: [video] });
  }
  return groups;
}

/** Splits each day's videos into rows of `rowSize - 1`. */
export const getTvDayRows = (groups: DayGroup[], rowSize: number) =>
  groups.map(({ timestamp, videos }) => {
    // At least 1, since a row size of 1 would otherwise divide by zero below.
    const length = Math.max(1, rowSize - 1);
    const rows = Array.from({ length: Math.ceil(videos.length / length) }, (_, row) =>
      videos.slice(row * length, (row + 1) * length),
    );
    return { timestamp, videos: rows };
  });
