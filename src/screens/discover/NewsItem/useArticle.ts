import { useState } from 'react';
import type { NewsItem, NewsItemRequest } from '@/api/newsItem';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NewsItemActions, NewsItemSelectors } from '@/store/newsItem/slice';

/** Fetches an article and keeps it, because the slice holds only the one that was opened last. */
export function useArticle({ feedName, itemId }: NewsItemRequest) {
  const dispatch = useAppDispatch();
  const { data, request, isFetching } = useAppSelector(NewsItemSelectors.makeGetState());
  const [hasRequested, setHasRequested] = useState(false);
  const [article, setArticle] = useState<Partial<NewsItem>>();

  function fetch() {
    dispatch(NewsItemActions.fetchRequest({ feedName, itemId }));
    setHasRequested(true);
  }
  useOnMount(fetch);

  const isSettled = hasRequested && !isFetching;
  const isThisArticle = request?.feedName === feedName && String(request.itemId) === String(itemId);
  if (!article && isSettled && isThisArticle) setArticle(data);

  return { article, isLoading: !article && !isSettled, fetch };
}
