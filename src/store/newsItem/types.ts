import type { NewsItem } from '@/api/newsItem';

export interface NewsItemState {
  /** The last item fetched; it stays while the next one is on its way. */
  data: Partial<NewsItem>;
  isFetching: boolean;
  error: boolean;
}
