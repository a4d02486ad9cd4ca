import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';
import { articles } from './articles';

/** News articles by id; the feed in the path is ignored. */
export const news: Domain = () => ({
  v2(api) {
    api.get<{ Params: { feed: string; id: string } }>('/news/:feed/:id', async request => {
      const found = articles.find(({ id }) => id === request.params.id);
      if (!found) throw new ApiError(404, 'NOT_FOUND', 'Article not found');
      const { imageKind, ...article } = found;
      const origin = getOrigin(request);
      return {
        ...article,
        body: `${article.body}\n\nSpotted a mistake? [Tell our editors](${origin}/pages/support).`,
        thumbnailUrl: imageUrl(origin, imageKind, article.id),
      };
    });
  },
});
