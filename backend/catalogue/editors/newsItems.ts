import type { ContentItem } from '../../../src/api/contentModel';
import type { articles } from '../../news/articles';
import type { Editor } from '../editor';

const HALF_A_DAY = 43_200_000;

/** The cards of articles, one for each half of the last days. */
export const newsItems = (
  { picture, say, now }: Editor,
  chosen: Pick<(typeof articles)[number], 'id' | 'title' | 'description' | 'picture'>[],
): ContentItem[] =>
  chosen.map(({ id, title, description, picture: scene }, index) => ({
    id,
    type: 'DATA_FEED',
    feedName: 'news',
    title: say(title),
    description: say(description),
    thumbnailUrl: picture(scene, id),
    pubDate: new Date(now - (index + 0.3) * HALF_A_DAY).toISOString(),
  }));
