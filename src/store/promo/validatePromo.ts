import type { PromoNotification } from '@/api/promo';

/** A promo needs something to show, a link to follow and an id to respond with. */
export const validatePromo = (promo: Partial<PromoNotification>): promo is PromoNotification =>
  Boolean(promo.title || promo.description || promo.image) &&
  Object.keys(promo.link ?? {}).length > 0 &&
  promo.id != null;
