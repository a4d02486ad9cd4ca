import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';
import { articles } from './articles';

/** One article; every feed has them all. */
export const news: Domain = () => ({
  v2(api) {
    api.get<{ Params: { feed: string; id: string } }>('/news/:feed/:id', async request => {
      const found = articles.find(({ id }) => id === request.params.id);
      if (!found) throw new ApiError(404, 'NOT_FOUND', 'This article is no longer here');
      const { picture, ...article } = found;
      return { ...article, thumbnailUrl: imageUrl(getOrigin(request), picture, article.id) };
    });
  },
});
