/*
 * Answers requests for a promotion's events and bouts, and publishes tonight's changes to a
 * realtime channel. Both paths go through getNight, which turns the simulator's minutes into a
 * time for each bout of a card and asks bouts.ts for its state. Requests read the current minutes,
 * while the simulator's advance call compares two readings and sends only the differences. No bout
 * state is kept here.
 */
import { apiConfig } from '@/config/api';
import { ApiError } from '../apiError';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import type { Translate } from '../catalogue/translate';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { getChanges } from '../simulator/getChanges';
import { type Bout, describeBout, describeRank, getBoutState, getBouts, WALKOUT } from './bouts';
import { getPromotion, NORTH, type Promotion, SOUTH } from './promotions';
import { getGallery } from './roster';

const PATH = '/external-table/mma/stats';
const CHANNEL = `${apiConfig.realm}_prod_mma_live_stats`;

/** Fight nights, counted from tonight's. */
const UPCOMING = [0, 1, 2];
const PAST = [-1, -2, -3, -4, -5];
/** When the simulator starts, the third bout from the top is at 2:05 of its second round. */
const LIVE_AT_START = { index: 2, seconds: 485 };
/**
 * Moves other nights well away from tonight, so that past bouts read as over and upcoming ones as
 * not yet started.
 */
const SECONDS_BETWEEN_NIGHTS = 7 * 24 * 3600;

const getVenue = (promotion: Promotion) =>
  promotion === SOUTH
    ? { name: 'Arena do Cais', city: 'Porto Claro', country: 'Meridia' }
    : { name: 'The Ironworks', city: 'Kelder', country: 'Norland' };

/** A night's bouts in the order that they take place, at a reading of the simulator's clock. */
function getNight(promotion: Promotion, night: number, minutes: number) {
  const bouts = getBouts(promotion, night);
  // Bouts are listed main event first, so this adds up what is left of the night from the walkout
  // of the given bout.
  const getTimeToEnd = (index: number) =>
    bouts.slice(0, index + 1).reduce((sum, { length }) => sum + length + WALKOUT, 0);
  // Seconds since the first bell of the bout at LIVE_AT_START.index, moved by a week for each
  // night away from tonight.
  const clock =
    Math.round(minutes * 60) +
    LIVE_AT_START.seconds +
    (promotion.number - night) * SECONDS_BETWEEN_NIGHTS;
  // A bout's own time is the clock shifted by its distance from the bout that is live at the
  // start. That one lasts 1020 seconds, so the next has its bell 1020 + 120 = 1140 later and
  // stands at 485 - 1140 = -655 when the simulator starts. Its walkout begins just as the earlier
  // bout ends.
  return bouts
    .map((bout, index) => ({
      bout,
      state: getBoutState(bout, clock + getTimeToEnd(index) - getTimeToEnd(LIVE_AT_START.index)),
    }))
    .reverse();
}

type Fight = ReturnType<typeof getNight>[number];

const getFeedId = ({ id }: Bout) => `bout-${id}`;

function toFight({ bout, state }: Fight, origin: string, translate: Translate) {
  const toAthlete = (corner: 'red' | 'blue') => ({
    ...state[corner],
    fighterId: bout[corner].id,
    firstName: bout[corner].firstName,
    lastName: bout[corner].lastName,
    description: describeRank(bout[corner], translate),
    record: bout[corner].record,
    images: getGallery(origin, bout[corner]),
  });
  // The spread has to come first, because red and blue replace the bare corners of the state.
  return {
    ...state,
    fightId: bout.id,
    fightRef: { id: getFeedId(bout) },
    card: bout.card,
    title: describeBout(bout, translate),
    red: toAthlete('red'),
    blue: toAthlete('blue'),
  };
}

function toListedEvent(promotion: Promotion, night: number, minutes: number) {
  const fights = getNight(promotion, night, minutes);
  // getNight puts the main event last.
  const main = fights.at(-1)?.bout;
  const { name, city } = getVenue(promotion);
  return {
    eventId: night,
    title: `${promotion.name} ${night}: ${main?.red.lastName} v ${main?.blue.lastName}`,
    description: `${name}, ${city}`,
    live: fights.some(({ state }) => state.live),
  };
}

/**
 * The order and number of entries don't depend on the minutes, which lets advance match two
 * readings by index. Bouts and fighters carry their feed ids here, unlike in toFight, where
 * fightRef holds the bout's feed id.
 */
const getUpdates = (minutes: number) =>
  [NORTH, SOUTH].flatMap(promotion =>
    getNight(promotion, promotion.number, minutes).map(({ bout, state }) => ({
      ...state,
      eventId: promotion.number,
      fightId: getFeedId(bout),
      red: { ...state.red, fighterId: bout.red.feedId },
      blue: { ...state.blue, fighterId: bout.blue.feedId },
    })),
  );

/** The fight realms' events and statistics, and tonight's bouts on the simulator's clock. */
export const fightStats: Domain = ({ sessions, simulator }) => {
  const getMinutes = () => simulator.getState().minutes;
  const toPublication = (message: object) => ({ channel: CHANNEL, message: { message } });

  simulator.add({
    // A step that spans several changes of a bout gives one message with the latest values; the
    // states in between are skipped.
    advance(from, to) {
      const before = getUpdates(from);
      return getUpdates(to).flatMap((update, index) => {
        const changes = getChanges(before[index], update);
        if (!changes) return [];
        const { eventId, fightId } = update;
        // Compared again per corner so that both fighters' ids are in the message even when only
        // one corner, or neither, has changed.
        const toCorner = (corner: 'red' | 'blue') => ({
          fighterId: update[corner].fighterId,
          ...getChanges(before[index]?.[corner], update[corner]),
        });
        // The ids and corners follow the spread to override what it holds under the same names.
        return toPublication({
          ...changes,
          eventId,
          fightId,
          red: toCorner('red'),
          blue: toCorner('blue'),
        });
      });
    },
    getLoad(count) {
      // The bout that is live at the start, on the northern card: "bout-6202".
      const fightId = `bout-${NORTH.number * 100 + LIVE_AT_START.index}`;
      return toPublication({ fightId, red: { stats: { totalStrikes: count } }, blue: {} });
    },
  });

  return {
    v4(api) {
      // The returned user is not needed. If the call throws, Fastify answers with the error and
      // the route's handler does not run.
      api.addHook('preHandler', async request => void sessions.getUser(request));

      api.get(`${PATH}/events`, async ({ headers }) => {
        const promotion = getPromotion(headers.realm);
        const toEvent = (offset: number) =>
          toListedEvent(promotion, promotion.number + offset, getMinutes());
        return { upcomingEvents: UPCOMING.map(toEvent), pastEvents: PAST.map(toEvent) };
      });

      // The static path /events takes precedence over this parameter.
      api.get<{ Params: { id: string } }>(`${PATH}/:id`, async request => {
        const promotion = getPromotion(request.headers.realm);
        const night = Number(request.params.id);
        // For promotion number 62 this admits nights 57 to 64. Text that is not a number becomes
        // NaN, which is in neither list, so it also ends in a 404.
        if (![...UPCOMING, ...PAST].includes(night - promotion.number)) {
          throw new ApiError(404, 'NOT_FOUND', 'There is no such event');
        }
        return {
          eventId: night,
          venue: getVenue(promotion),
          fights: getNight(promotion, night, getMinutes()).map(fight =>
            toFight(fight, getOrigin(request), getRequestTranslator(request)),
          ),
        };
      });
    },
  };
};
