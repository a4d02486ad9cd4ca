import type { NewsItem } from '@/api/newsItem';

export interface NewsItemState {
  /** The last fetched item, kept while the next one loads. */
  data: Partial<NewsItem>;
  isFetching: boolean;
  error: boolean;
}
