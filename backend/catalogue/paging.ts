import { ApiError } from '../apiError';

export interface Page {
  rpp?: string;
  lastSeen?: string;
  /** Whether the page begins with the entry that was seen last. */
  includeLastSeen?: string;
}

const parseSize = (requested: string | undefined, fallback: number) =>
  Math.max(1, Number(requested) || fallback);

function pageFrom<Entry>(list: Entry[], start: number, size: number) {
  const entries = list.slice(start, start + size);
  return { entries, end: start + entries.length, moreDataAvailable: start + size < list.length };
}

/** The page after the entry whose `exid` is `lastSeen`. */
export function pageAfter<Entry extends { exid: string }>(
  list: Entry[],
  { rpp, lastSeen }: Page,
  defaultSize = 10,
) {
  const seen = lastSeen ? list.findIndex(({ exid }) => exid === lastSeen) : -1;
  if (lastSeen && seen < 0) throw badCursor(lastSeen);
  const { entries, moreDataAvailable } = pageFrom(list, seen + 1, parseSize(rpp, defaultSize));
  // The last page has a cursor too.
  return { entries, paging: { lastSeen: entries.at(-1)?.exid ?? lastSeen, moreDataAvailable } };
}

/** Cursors are opaque and contain characters that break a URL, to catch missing escaping. */
export function itemsAfter<Item>(
  list: Item[],
  { rpp, lastSeen, includeLastSeen }: Page,
  defaultSize = 25,
) {
  const seen = lastSeen ? Number(/^at\+(\d+)&$/.exec(lastSeen)?.[1]) : 0;
  if (Number.isNaN(seen)) throw badCursor(lastSeen);
  const start = includeLastSeen === 'true' ? Math.max(0, seen - 1) : seen;
  const { entries, end, moreDataAvailable } = pageFrom(list, start, parseSize(rpp, defaultSize));
  return { entries, paging: { lastSeen: `at+${end}&`, moreDataAvailable } };
}

const badCursor = (cursor = '') =>
  new ApiError(400, 'BAD_CURSOR', `"${cursor}" is not a valid cursor for this list`);

/** A page by its number, from 1. */
export function pageNumber<Entry>(list: Entry[], number?: string, size?: string) {
  const page = parseSize(number, 1);
  const length = parseSize(size, 25);
  const { entries } = pageFrom(list, (page - 1) * length, length);
  const totalPages = Math.ceil(list.length / length);
  return { entries, paging: { page, totalPages, totalResults: list.length } };
}
