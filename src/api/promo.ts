import type { ContentId } from './contentModel';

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
