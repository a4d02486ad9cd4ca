import type { ContentItem } from '@/api/contentModel';

const DEFAULT_DURATION = 3 * 3_600_000;

/** An event without an end date is taken to last three hours. */
export const getEndDate = ({ startDate = Number.NaN, endDate }: Partial<ContentItem>) =>
  endDate || startDate + DEFAULT_DURATION;
