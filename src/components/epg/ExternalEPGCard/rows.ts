import type { ContentId } from '@/api/contentModel';
import { getDate, isToday } from '@/services/dates';
import { getLabel } from '@/services/translations';

interface Programme {
  id?: ContentId;
  startTime: number;
  /** Seconds. */
  duration?: number;
  thumbnailImage?: string;
  title?: string;
}

export interface ProgrammeRow extends Pick<Programme, 'startTime' | 'thumbnailImage' | 'title'> {
  id: string;
  isLive: boolean;
  sectionTitle?: string;
  showDate?: boolean;
}

/**
 * Gives each programme its heading in one pass, since a virtualised list renders rows in any order.
 * With `withDates`, programmes of other days are headed by their date.
 */
export function toRows(programmes: readonly Programme[], now: number, withDates: boolean) {
  const nowPlaying = getLabel('nowPlaying');
  let lastHeading: string | undefined;

  function getHeading(startTime: number, isLive: boolean) {
    if (withDates && !isToday(startTime)) {
      const date = getDate(startTime);
      return date === lastHeading ? undefined : date;
    }
    if (isLive) return nowPlaying;
    return lastHeading === nowPlaying ? getLabel('upNext') : undefined;
  }

  return programmes.map(({ id, startTime, duration = 0, thumbnailImage, title }): ProgrammeRow => {
    const isLive = startTime <= now && now < startTime + 1000 * duration;
    const sectionTitle = getHeading(startTime, isLive);
    lastHeading = sectionTitle ?? lastHeading;
    const showDate = !isToday(startTime);
    return {
      id: `${id}.${startTime}`,
      isLive,
      sectionTitle,
      showDate,
      startTime,
      thumbnailImage,
      title,
    };
  });
}
