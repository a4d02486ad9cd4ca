import { toClock } from '@/services/utilities';

const SECONDS = { H: 3600, M: 60, S: 1 };

/** Parses an ISO 8601 duration such as "PT11M23.5S". */
const parseSeconds = (duration: string) =>
  Object.entries(SECONDS).reduce(
    (sum, [unit, length]) =>
      sum + length * Number.parseFloat(duration.match(`([\\d.]+)${unit}`)?.[1] ?? '0'),
    0,
  );

/** Reads a game clock, given in milliseconds or as an ISO 8601 duration. Keeps the fraction. */
export const getClockSeconds = (duration: number | string) =>
  typeof duration === 'number' ? duration / 1000 : parseSeconds(duration);

export const getBasketballMatchTime = (duration: number | string) =>
  toClock(Math.round(getClockSeconds(duration)));
