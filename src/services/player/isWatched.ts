/** In seconds. */
const WATCHED_MARGIN = 5;

/** A video that was left close to its end counts as watched, and starts over. */
export const isWatched = (position: number, duration?: number) =>
  !!duration && position >= duration - WATCHED_MARGIN;
