/*
 * Turns the news articles of one category into feed cards, with translated texts and shaded
 * pictures. Without a category it keeps the articles that have none, not the whole list.
 */
import type { ContentItem } from '@/api/contentModel';
import { HOUR } from '../../durations';
import { shaded } from '../../images/imageUrl';
import { type Article, articles } from '../../news/articles';
import type { CatalogueBuilder } from '../builder/builder';

/**
 * Positions are counted after filtering: the first card is dated 0.3 × 12 = 3.6 hours before
 * `now`, the second 15.6 hours, so the cards run from newest to oldest.
 */
const HALF_A_DAY = 12 * HOUR;

/** News cards for a category's articles, published twelve hours apart. */
export const newsItems = (
  { image, translate, now }: CatalogueBuilder,
  category?: Article['category'],
): ContentItem[] =>
  articles
    .filter(it => it.category === category)
    .map(({ id, title, description, imageKind }, index) => ({
      id,
      type: 'DATA_FEED',
      feedName: 'news',
      title: translate(title),
      description: translate(description),
      thumbnailUrl: shaded(image(imageKind, id)),
      pubDate: new Date(now - (index + 0.3) * HALF_A_DAY).toISOString(),
    }));
