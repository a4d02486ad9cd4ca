import type { EPGProgrammeItem } from '@/api/contentModel';
import { ONE_DAY } from '@/services/dates';
import { EPG_MIN_CONTENT_OFFSET, toWidth } from '../layout';

const MIN_ROOM_FOR_ICON = 100;

/** Places a programme on the timeline between `from`, at x = 0, and `to`. */
export function getCellLayout(
  { startDate, endDate, placeholder }: EPGProgrammeItem,
  from: number,
  to: number,
  edge = 0,
) {
  // A date that is years off must not produce a view that is too wide to render.
  const start = Math.max(startDate, from - ONE_DAY);
  const width = toWidth(Math.min(endDate, to + ONE_DAY) - start);
  const x = toWidth(start - from);
  // The text of a programme that began before the visible part of the timeline starts at its edge.
  const inset = Math.max(EPG_MIN_CONTENT_OFFSET, placeholder ? 0 : Math.round(edge - x));
  return { x, width, inset, hasRoomForIcon: width - inset > MIN_ROOM_FOR_ICON };
}
