import type { ContentItem } from '@/api/contentModel';
import { apiConfig } from '@/config/api';
import { MINUTE } from '../durations';
import type { Realtime } from '../realtime/channels';

export const publishLiveChange = (realtime: Realtime, event: ContentItem) =>
  realtime.publish(`${apiConfig.realm}_prod_events_${event.live ? 'live' : 'not_live'}`, event);

/**
 * Schedules an event to start a minute after it is first requested and to last three minutes, with
 * the realtime messages for both. The first request after its end schedules it again.
 */
export function createStartingSoon(realtime: Realtime) {
  let times = { startDate: 0, endDate: 0 };

  function schedule(event: ContentItem) {
    const now = Date.now();
    if (now < times.endDate) return times;
    const scheduled = { startDate: now + MINUTE, endDate: now + 4 * MINUTE };
    const announce = (live: boolean, at: number) =>
      setTimeout(
        () => publishLiveChange(realtime, { ...event, ...scheduled, live }),
        at - now,
      ).unref();
    announce(true, scheduled.startDate);
    announce(false, scheduled.endDate);
    times = scheduled;
    return times;
  }
  return { schedule, getTimes: () => times };
}
