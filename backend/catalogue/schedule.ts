/*
 * Makes up a channel's programme guide day by day and keeps finished days in a cache held per
 * channel object. getProgrammes visits the UTC days that the range touches, plans those not cached
 * yet, and cuts the result down to the programmes that overlap the range.
 */
import type { RawChannel, RawProgramme } from '@/api/contentModel';
import { DAY, MINUTE } from '../durations';
import { createRandom } from '../random';

/** A recurring show. */
interface Show {
  minutes: number;
  episodes: Pick<
    RawProgramme,
    'programme' | 'genre' | 'episode' | 'description' | 'thumbnailUrl' | 'vodId' | 'contentRating'
  >[];
}

export interface Channel {
  /** The channel item, without programmes. */
  card: RawChannel;
  shows: Show[];
}

const plans = new WeakMap<Channel, Map<number, RawProgramme[]>>();

/** A channel's programmes between two timestamps. */
export function getProgrammes(channel: Channel, from: number, to: number) {
  const days = plans.get(channel) ?? new Map<number, RawProgramme[]>();
  plans.set(channel, days);
  const programmes: RawProgramme[] = [];
  // A range from noon on day 1 to 06:00 on day 2 visits days 1 and 2.
  for (let day = Math.floor(from / DAY); day * DAY < to; day++) {
    const plan = days.get(day) ?? planDay(channel, day);
    days.set(day, plan);
    programmes.push(...plan);
  }
  return programmes.filter(
    ({ startDate, endDate }) => Date.parse(endDate) > from && Date.parse(startDate) < to,
  );
}

/** Seeded by channel and day, so that the schedule is stable. */
function planDay({ card: { channelId, name }, shows }: Channel, day: number) {
  // The draws below follow a fixed order; an extra one would shift the rest of the day.
  const random = createRandom(`${name} ${day}`);
  const programmes: RawProgramme[] = [];
  const midnight = (day + 1) * DAY;
  let turn = Math.floor(random.between(0, shows.length));
  let start = day * DAY;
  while (start < midnight) {
    const show = shows[turn % shows.length];
    const episode = show?.episodes[Math.floor(random.between(0, show.episodes.length))];
    // Without shows or episodes the day ends here; start wouldn't move and the loop would never
    // finish.
    if (!show || !episode) break;
    turn += 1;
    // Cut at midnight, so no programme runs into the next day, which is planned separately.
    const end = Math.min(midnight, start + show.minutes * MINUTE);
    programmes.push({
      ...episode,
      id: Number(`${channelId}${day % 1000}${String(programmes.length).padStart(2, '0')}`),
      startDate: new Date(start).toISOString(),
      endDate: new Date(end).toISOString(),
      duration: end - start,
    });
    // Occasional gaps at night exercise the guide's empty slots.
    const isNight = new Date(end).getUTCHours() < 5;
    start = end + (isNight && random.between(0, 1) < 0.1 ? 30 * MINUTE : 0);
  }
  return programmes;
}
