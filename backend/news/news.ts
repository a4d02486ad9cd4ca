/*
 * Serves one news article at a time, translated for the request. The id is looked up in the static
 * list, and the reply is built afresh, so the stored article keeps its source text.
 */
import { ApiError } from '../apiError';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl, shaded } from '../images/imageUrl';
import { getPageUrl } from '../pages/pages';
import { articles } from './articles';

/** News articles by id; the feed in the path is ignored. */
export const news: Domain = () => ({
  v2(api) {
    api.get<{ Params: { feed: string; id: string } }>('/news/:feed/:id', async request => {
      const found = articles.find(({ id }) => id === request.params.id);
      if (!found) throw new ApiError(404, 'NOT_FOUND', 'Article not found');
      // imageKind is taken out because the reply carries a finished thumbnail URL in its place.
      const { imageKind, ...article } = found;
      const origin = getOrigin(request);
      const translate = getRequestTranslator(request);
      // The link address goes in after translation, so a translation must keep the {url}
      // placeholder.
      const footer = translate('Spotted a mistake? [Tell our editors]({url}).');
      return {
        ...article,
        title: translate(article.title),
        description: translate(article.description),
        body: `${translate(article.body)}\n\n${footer.replace('{url}', getPageUrl(request, 'support'))}`,
        thumbnailUrl: shaded(imageUrl(origin, imageKind, article.id)),
      };
    });
  },
});
