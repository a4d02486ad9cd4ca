import type { ContentItem } from '@/api/contentModel';
import { type Article, articles } from '../../news/articles';
import type { Editor } from '../editing/editor';

const HALF_A_DAY = 43_200_000;

/** The cards of a desk's articles, one for each half of the last days. */
export const newsItems = ({ picture, say, now }: Editor, desk?: Article['desk']): ContentItem[] =>
  articles
    .filter(it => it.desk === desk)
    .map(({ id, title, description, picture: scene }, index) => ({
      id,
      type: 'DATA_FEED',
      feedName: 'news',
      title: say(title),
      description: say(description),
      thumbnailUrl: picture(scene, id),
      pubDate: new Date(now - (index + 0.3) * HALF_A_DAY).toISOString(),
    }));
