import type { SentChannel, SentProgramme } from '../../src/api/contentModel';
import type { PictureKind } from '../pictures/kinds';
import { createRandom } from '../pictures/random';

/** What a channel shows again and again, with its episodes: title and description. */
export interface Show {
  name: string;
  genre: string;
  minutes: number;
  scene: PictureKind;
  episodes: readonly (readonly [string, string])[];
  /** The video of each episode, where there is one. */
  vodIds?: number[];
}

export interface Channel {
  /** As a guide lists it, without programmes. */
  card: SentChannel;
  shows: Show[];
}

type Draw = (kind: PictureKind, seed: string) => string;

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** A channel's programmes between two moments. Each day has its own order, which never changes. */
export function programmesOf(channel: Channel, from: number, to: number, picture: Draw) {
  const programmes: SentProgramme[] = [];
  for (let day = Math.floor(from / DAY); day * DAY < to; day++) {
    for (const programme of dayOf(channel, day, picture)) {
      if (Date.parse(programme.endDate) > from && Date.parse(programme.startDate) < to) {
        programmes.push(programme);
      }
    }
  }
  return programmes;
}

function dayOf({ card: { channelId, name }, shows }: Channel, day: number, picture: Draw) {
  const random = createRandom(`${name} ${day}`);
  const programmes: SentProgramme[] = [];
  const midnight = (day + 1) * DAY;
  let start = day * DAY;
  let turn = Math.floor(random.between(0, shows.length));
  while (start < midnight) {
    const show = shows[turn % shows.length];
    if (!show) break;
    turn += 1;
    const number = Math.floor(random.between(0, show.episodes.length));
    const [episode, description] = show.episodes[number] ?? ['', ''];
    const end = Math.min(midnight, start + show.minutes * MINUTE);
    programmes.push({
      id: Number(`${channelId}${day % 1000}${String(programmes.length).padStart(2, '0')}`),
      startDate: new Date(start).toISOString(),
      endDate: new Date(end).toISOString(),
      programme: show.name,
      episode,
      description,
      genre: show.genre,
      thumbnailUrl: picture(show.scene, `${show.name} ${episode}`),
      duration: end - start,
      ...(show.vodIds?.[number] && { vodId: show.vodIds[number] }),
    });
    // Small channels are off the air for a while now and then.
    start = end + (random.between(0, 1) < 0.06 ? 30 * MINUTE : 0);
  }
  return programmes;
}
