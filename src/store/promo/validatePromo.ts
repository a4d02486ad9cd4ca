import type { PromoNotification } from '@/api/promo';

/** Whether the notice says something, leads somewhere and can be answered. */
export const validatePromo = ({
  id,
  title,
  description,
  image,
  link,
}: Partial<PromoNotification>) =>
  [title, description, image].some(text => text !== undefined && text !== '') &&
  Object.keys(link ?? {}).length > 0 &&
  id != null;
