import type { FastifyRequest } from 'fastify';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';
import { identities } from '../realms/identities';

/** A notice for each user of the realms that have one, until the user has answered it. */
export const promo: Domain = ({ sessions }) => {
  const answered = new Map<string, Set<string>>();

  const noticeFor = (request: FastifyRequest) => ({
    id: 1,
    image: imageUrl(getOrigin(request), 'mountains', 'promo'),
    title: 'The Long Light',
    description: 'Eleven mornings on one ridge. Our new film is here.',
    cta: 'Watch now',
    link: { contentLink: { contentId: 1001, type: 'VOD' } },
    openInNewTab: false,
  });

  return {
    v2(api) {
      api.get('/promo-notification', async request => {
        const { id } = sessions.getUser(request);
        const identity = identities[String(request.headers.realm)];
        const notice = noticeFor(request);
        const isOffered =
          identity?.switches?.hasPromoNotification && !answered.get(id)?.has(String(notice.id));
        return { promoNotifications: isOffered ? [notice] : [] };
      });
      api.put<{ Params: { id: string } }>('/promo-notification/:id', async request => {
        const { id } = sessions.getUser(request);
        answered.set(id, (answered.get(id) ?? new Set()).add(request.params.id));
        return {};
      });
    },
  };
};
