import { http } from '@/services/dependencyManager';
import type { ContentId } from './contentModel';
import { path } from './endPoints';

export interface PromoNotification {
  /** 0 while there is none. */
  id: number;
  image: string;
  title: string;
  description: string;
  cta: string;
  link: {
    contentLink?: { contentId: ContentId; type: 'PLAYLIST' | 'VOD' | 'LIVE' };
    linkUrl?: string;
  } | null;
  openInNewTab: boolean;
}

export const PromoApi = {
  /** The notices that wait for the user's answer. */
  fetchPromo: () =>
    http().get<{ promoNotifications: PromoNotification[] }>('/promo-notification', {
      queryParams: { maxNotifications: '1' },
    }),
  sendResponse: (id: PromoNotification['id']) => http().put(path('/promo-notification', id)),
};
