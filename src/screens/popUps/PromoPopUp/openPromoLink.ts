/*
 * Opens what a promo points at: a playlist, a video or a web address. Content goes before the
 * address, and without either nothing opens.
 */
import type { PromoNotification } from '@/api/promo';
import { navigateToPlaylist, navigateToVideo, openLink } from '@/navigation';

export function openPromoLink(componentId: string, link: PromoNotification['link']) {
  // Once there is a contentLink, linkUrl is ignored, even when the type matches neither check
  // below.
  if (link?.contentLink) {
    const { contentId: id, type } = link.contentLink;
    if (type === 'PLAYLIST') navigateToPlaylist(componentId, { playlistInfo: { id, type } });
    if (type === 'VOD' || type === 'LIVE') navigateToVideo(componentId, { id, type });
  } else if (link?.linkUrl) {
    openLink(componentId, { link: link.linkUrl }, true);
  }
}
