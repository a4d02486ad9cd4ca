/*
 * Derives one list of menu items per request and gives it out in two shapes. `getEntries` drops
 * what the realm does not offer, `getItems` adds labels and links, and the two routes then
 * rearrange the same items, so a change to `ENTRIES` shows up in both.
 */
import type { FastifyRequest } from 'fastify';
import { findRealmConfig } from '@/config/realm/realmConfig';
import { getRealm } from '../catalogue/catalogueCache';
import type { Domain } from '../domain';
import { getRequestLabel } from '../labels/getLabels';
import { getPageUrl } from '../pages/pages';
import { brands } from '../realms/brands';

/**
 * `title` is the key of a label, not the text shown. An entry leads either to a `view` or to a
 * `page`.
 */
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

function getEntries(realm: string) {
  // A view named here needs a true value to be shown; a missing brand or setting hides it. Views
  // not named here, and entries without a view, are always kept.
  const has: Record<string, boolean | undefined> = {
    Downloads: brands[realm]?.hasDownloads,
    Watchlists: findRealmConfig(realm).document?.watchlistsEnabled,
  };
  return ENTRIES.filter(({ view = '' }) => !(view in has) || has[view]);
}

/** The side menu in the request's language, as a flat list and as nested menus. */
export const menus: Domain = () => {
  const getItems = (request: FastifyRequest) =>
    getEntries(getRealm(request)).map(({ title, featured = false, type, view, page }) => ({
      title: getRequestLabel(request, title),
      featured,
      type,
      target: {
        type,
        view,
        outboundLink: page && getPageUrl(request, page),
      },
    }));

  return {
    v2(api) {
      // `view` moves into the table's title. Page entries have none and use their translated title
      // instead.
      api.get('/menu-items', async request =>
        getItems(request).map(({ target: { view, ...target }, ...item }) => ({
          ...item,
          externalDataTable: { title: view ?? item.title, ...target },
        })),
      );
      // The answer is the same for all devices, as the parameter is not read.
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
