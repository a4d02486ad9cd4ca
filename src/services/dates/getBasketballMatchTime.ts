import { toClock } from '@/services/utilities';

const SECONDS = { H: 3600, M: 60, S: 1 };

/** Of "PT11M23.5S", as the backend writes the clock of a game. */
const secondsOf = (duration: string) =>
  Object.entries(SECONDS).reduce(
    (sum, [letter, length]) =>
      sum + length * Number.parseFloat(duration.match(`([\\d.]+)${letter}`)?.[1] ?? '0'),
    0,
  );

/** The clock of a game, given in milliseconds or as an ISO 8601 duration. */
export const getBasketballMatchTime = (duration: number | string) =>
  toClock(Math.round(typeof duration === 'number' ? duration / 1000 : secondsOf(duration)));
