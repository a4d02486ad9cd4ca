import type { NewsItem, NewsItemRequest } from '@/api/newsItem';

export interface NewsItemState {
  /** The last fetched item, kept while the next one loads. */
  data: Partial<NewsItem>;
  /** The request that `data` is the response to. */
  request?: NewsItemRequest;
  isFetching: boolean;
  error: boolean;
}
