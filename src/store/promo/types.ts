import type { PromoNotification } from '@/api/promo';

export interface PromoState extends PromoNotification {
  /** The last fetch failed. */
  error: boolean;
}
