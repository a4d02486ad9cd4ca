import type { EPGProgrammeItem } from '@/api/contentModel';
import { ONE_HOUR, ONE_MINUTE } from '@/services/dates';

const PLACEHOLDER_LENGTH = 1.5 * ONE_HOUR;

export const PLACEHOLDER_EPG_PROGRAMME = {
  description: '',
  episode: '',
  genre: '',
  programme: '',
  thumbnailUrl: '',
  duration: 0,
  placeholder: true,
} as const;

/** The half hours of a day, from midnight. */
export const epgTimes = Array.from({ length: 48 }, (_, index) =>
  new Date().setHours(Math.floor(index / 2), (index % 2) * 30, 0, 0),
);

export const getProgrammeId = ({ id, startDate }: Pick<EPGProgrammeItem, 'id' | 'startDate'>) =>
  `${id}.${startDate}`;

/** The placeholder shown before a channel's first programme. */
export const generatePlaceholderProgramme = ({
  startDate,
}: Pick<EPGProgrammeItem, 'startDate'>): EPGProgrammeItem => ({
  ...PLACEHOLDER_EPG_PROGRAMME,
  id: startDate + Math.floor(Math.random() * 10_001),
  duration: PLACEHOLDER_LENGTH,
  startDate: startDate - PLACEHOLDER_LENGTH,
  endDate: startDate,
});

const filler = (id: string, startDate: number, endDate: number): EPGProgrammeItem => ({
  ...PLACEHOLDER_EPG_PROGRAMME,
  id: Number(id),
  startDate,
  endDate,
});

/** Inserts fillers into gaps of more than a minute between `from` and `to`. */
export function fillGaps(
  programmes: EPGProgrammeItem[],
  from: number,
  to: number,
  onlyNear = false,
) {
  if (!from || !to) return programmes;
  const included = onlyNear
    ? programmes.filter(
        ({ startDate, endDate }) => startDate <= to + ONE_HOUR && endDate >= from - ONE_HOUR,
      )
    : programmes;
  return included.flatMap((programme, index) => {
    const { startDate, endDate } = programme;
    const nextStart = included[index + 1]?.startDate || to;
    const filled = [programme];
    if (index === 0 && startDate - from > ONE_MINUTE) {
      filled.unshift(filler(`${endDate}0`, from, startDate));
    }
    if (nextStart - endDate > ONE_MINUTE) {
      filled.push(filler(`${startDate}${index}`, endDate, nextStart));
    }
    return filled;
  });
}

/** Fills the gaps between `from` and `to`, then keeps what overlaps the given range. */
export const getProgrammesWithinTimeRange = (
  programmes: EPGProgrammeItem[],
  [start, end]: [start: number, end: number],
  from: number,
  to: number,
) =>
  fillGaps(programmes, from, to).filter(
    ({ startDate, endDate }) => startDate < end && endDate > start,
  );
