import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { contentId, list, optionalObject } from './contentModel/schemas';
import { path } from './endPoints';
import { parseBody } from './responseBody';

/** Null is kept, because a promo with an empty title is invalid and one with a null title is not. */
const nullableText = s.withDefault(s.either(s.oneOf([null]), s.string), '');

const promoSchema = s.object({
  id: s.optionalNumber,
  image: nullableText,
  title: nullableText,
  description: nullableText,
  cta: s.stringOrEmpty,
  link: s.nullable(
    s.object({
      contentLink: optionalObject({ contentId, type: s.openEnum<'PLAYLIST' | 'VOD' | 'LIVE'>() }),
      linkUrl: s.optionalString,
    }),
  ),
  openInNewTab: s.withDefault(s.boolean, false),
});
/** The id is 0 when there is no promo. */
export type PromoNotification = s.Infer<typeof promoSchema> & { id: number };

const promosSchema = s.object({ promoNotifications: list(promoSchema) });

export const PromoApi = {
  /** Fetches the promos that the user has not responded to yet. */
  fetchPromo: () =>
    parseBody(
      promosSchema,
      http().get('/promo-notification', { queryParams: { maxNotifications: '1' } }),
      'promo',
    ),
  sendResponse: (id: PromoNotification['id']) => http().put(path('/promo-notification', id)),
};
