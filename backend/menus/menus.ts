import type { FastifyRequest } from 'fastify';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { getRequestLabel } from '../labels/getLabels';

const ENTRIES = [
  { title: 'favourites', featured: true, type: 'VIEW', view: 'Favorites' },
  { title: 'myWatchlists', featured: true, type: 'VIEW', view: 'Watchlists' },
  { title: 'history', featured: true, type: 'VIEW', view: 'History' },
  { title: 'downloads', featured: true, type: 'VIEW', view: 'Downloads' },
  { title: 'account', type: 'VIEW', view: 'Account' },
  { title: 'preferences', type: 'VIEW', view: 'Preferences' },
  { title: 'support', type: 'LINK_IN_CONTAINER', page: 'support' },
  { title: 'termsOfUse', type: 'OUTBOUND_LINK', page: 'terms' },
];

/** The side menu in the request's language, as a flat list and as nested menus. */
export const menus: Domain = () => {
  const getItems = (request: FastifyRequest) =>
    ENTRIES.map(({ title, featured = false, type, view, page }) => ({
      title: getRequestLabel(request, title),
      featured,
      type,
      target: {
        type,
        view,
        outboundLink: page && `${getOrigin(request)}/pages/${page}`,
      },
    }));

  return {
    v2(api) {
      api.get('/menu-items', async request =>
        getItems(request).map(({ target: { view, ...target }, ...item }) => ({
          ...item,
          externalDataTable: { title: view ?? item.title, ...target },
        })),
      );
      api.get('/navigation/menu/:device', async request => ({
        menus: [
          {
            type: 'PRIMARY',
            layout: 'TOP_LEFT',
            items: getItems(request).map(({ target, featured, ...item }) => ({
              ...item,
              style: { featured },
              data: target,
            })),
          },
        ],
      }));
    },
  };
};
