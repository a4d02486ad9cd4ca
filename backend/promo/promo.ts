/*
 * Keeps, in memory, which notification ids each user has acknowledged. GET reads that record
 * together with the realm's switch to decide between the notification and an empty list, and PUT
 * adds to it. A restart of the backend empties the record, and the promo is offered again.
 */
import type { FastifyRequest } from 'fastify';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';
import { brands } from '../realms/brands';

/** In realms that enable it, each user gets one promo notification until they acknowledge it. */
export const promo: Domain = ({ sessions }) => {
  const acknowledged = new Map<string, Set<string>>();

  const getNotification = (request: FastifyRequest) => {
    const translate = getRequestTranslator(request);
    return {
      id: 1,
      image: imageUrl(getOrigin(request), 'mountains', 'promo'),
      title: translate('The Long Light'),
      description: translate('Eleven mornings on one ridge. Our new film is here.'),
      cta: translate('Watch now'),
      link: { contentLink: { contentId: 1001, type: 'VOD' } },
      openInNewTab: false,
    };
  };

  return {
    v2(api) {
      api.get('/promo-notification', async request => {
        const { id } = sessions.getUser(request);
        const brand = brands[String(request.headers.realm)];
        const notification = getNotification(request);
        // PUT stores ids as path text, so the numeric 1 must become "1" to match. An unknown realm
        // has no brand and offers nothing.
        const isOffered =
          brand?.switches?.hasPromoNotification &&
          !acknowledged.get(id)?.has(String(notification.id));
        return { promoNotifications: isOffered ? [notification] : [] };
      });
      api.put<{ Params: { id: string } }>('/promo-notification/:id', async request => {
        const { id } = sessions.getUser(request);
        // A Set, so acknowledging the same id twice changes nothing.
        acknowledged.set(id, (acknowledged.get(id) ?? new Set()).add(request.params.id));
        return {};
      });
    },
  };
};
