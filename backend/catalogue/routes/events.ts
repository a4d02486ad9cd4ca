import { apiConfig } from '@/config/api';
import { ApiError } from '../../apiError';
import { pageNumber } from '../paging';
import type { Part } from './part';

interface Listed {
  Querystring: { p?: string; rpp?: string; displayGeoblockedLive?: string };
}

/** What is on now and what comes next. */
export const events: Part = ({ viewerOf, switchEvent }, { realtime }) => ({
  v2(api) {
    api.get<Listed>('/event/live', async request => {
      const { live, see } = viewerOf(request);
      const { entries, paging } = pageNumber(live, request.query.p, request.query.rpp);
      return { events: entries.map(see), ...paging };
    });
    api.get<Listed>('/event/upcoming', async request => {
      const { upcoming, see } = viewerOf(request);
      const { p, rpp, displayGeoblockedLive } = request.query;
      const shown = upcoming.filter(
        ({ accessLevel }) => displayGeoblockedLive !== 'false' || accessLevel !== 'GEOBLOCKED',
      );
      const { entries, paging } = pageNumber(shown, p, rpp);
      return { events: entries.map(see), ...paging };
    });
  },

  root(app) {
    /** Starts or ends an event, and tells every app that listens. */
    app.post<{ Body: { realm?: string; id: number; live: boolean } }>(
      '/__dev/event',
      async request => {
        const { id, live, realm } = request.body;
        if (realm) request.headers.realm = realm;
        const { catalogue, see } = viewerOf(request);
        const event = catalogue.events.get(id);
        if (!event) throw new ApiError(404, 'NOT_FOUND', `There is no event ${id}`);
        switchEvent(request, id, live);
        const message = { ...see(event), live };
        realtime.publish(
          `${apiConfig.realm}_prod_${live ? 'events_live' : 'events_not_live'}`,
          message,
        );
        return message;
      },
    );
  },
});
