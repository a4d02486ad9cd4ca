/*
 * Lists live and upcoming events in numbered pages, and has a development route that switches an
 * event on or off. That route changes the state through setEventLive before it publishes, so that
 * clients reacting to the message find the new state.
 */
import { ApiError } from '../../apiError';
import { pageNumber } from '../paging';
import { publishLiveChange } from '../startingSoon';
import type { CatalogueRoutes } from './types';

interface ListRoute {
  Querystring: { p?: string; rpp?: string; displayGeoblockedLive?: string };
}

/** Live and upcoming events. */
export const events: CatalogueRoutes = ({ getViewer, setEventLive }, { realtime }) => ({
  v2(api) {
    api.get<ListRoute>('/event/live', async request => {
      const { live, personalise } = getViewer(request);
      const { entries, paging } = pageNumber(live, request.query.p, request.query.rpp);
      return { events: entries.map(personalise), ...paging };
    });
    api.get<ListRoute>('/event/upcoming', async request => {
      const { upcoming, personalise } = getViewer(request);
      const { p, rpp, displayGeoblockedLive } = request.query;
      // Only the exact text "false" hides geoblocked events. The filter runs before paging, so the
      // totals count just the events that are shown.
      const shown = upcoming.filter(
        ({ accessLevel }) => displayGeoblockedLive !== 'false' || accessLevel !== 'GEOBLOCKED',
      );
      const { entries, paging } = pageNumber(shown, p, rpp);
      return { events: entries.map(personalise), ...paging };
    });
  },

  root(app) {
    /** Starts or ends an event and publishes the realtime message. */
    app.post<{ Body: { realm?: string; id: number; live: boolean } }>(
      '/__dev/event',
      async request => {
        const { id, live, realm } = request.body;
        // This has to come before getViewer and setEventLive, which both receive the request and
        // so see the realm from the body.
        if (realm) request.headers.realm = realm;
        const { catalogue, personalise } = getViewer(request);
        const event = catalogue.events.get(id);
        // An unknown id ends here, before any state is changed or a message is sent.
        if (!event) throw new ApiError(404, 'NOT_FOUND', `There is no event ${id}`);
        setEventLive(request, id, live);
        // The requested state comes after the spread and so wins over the one in the personalised
        // event, which was read before the change.
        const message = { ...personalise(event), live };
        publishLiveChange(realtime, message);
        return message;
      },
    );
  },
});
