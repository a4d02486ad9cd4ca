import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentId } from './contentModel';
import { contentId, list, optionalObject } from './contentModel/schemas';
import { path } from './endPoints';
import { parseBody } from './responseBody';

type PromoLinkType = 'PLAYLIST' | 'VOD' | 'LIVE';

export interface PromoNotification {
  /** 0 when there is no promo. */
  id: number;
  image: string;
  title: string;
  description: string;
  cta: string;
  link: {
    contentLink?: { contentId: ContentId; type: PromoLinkType };
    linkUrl?: string;
  } | null;
  openInNewTab: boolean;
}

type RawPromoNotification = Omit<PromoNotification, 'id'> & { id?: number };

const promoSchema: s.Schema<RawPromoNotification> = s.object({
  id: s.optionalNumber,
  image: s.stringOrEmpty,
  title: s.stringOrEmpty,
  description: s.stringOrEmpty,
  cta: s.stringOrEmpty,
  link: s.nullable(
    s.object({
      contentLink: optionalObject({ contentId, type: s.openEnum<PromoLinkType>() }),
      linkUrl: s.optionalString,
    }),
  ),
  openInNewTab: s.withDefault(s.boolean, false),
});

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
