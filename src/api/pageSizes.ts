import { isTablet } from '@/services/utilities';
import { DisplayMode } from './contentModel/enumerations';

const { HIDE, SHOW } = DisplayMode;

export const getResultsPerBucket = (onTablet: boolean) => (onTablet ? 18 : 12);

/** What a section is requested with: the sizes of its pages, and what they include. */
export const SECTION_DEFAULTS = {
  /** A section shown as rows of cards. */
  rows: {
    bucketPerPage: 10,
    resultPerPage: getResultsPerBucket(isTablet),
    displaySectionLinkBuckets: SHOW,
    displayEpgBuckets: SHOW,
  },
  /** A single bucket shown as a grid. */
  grid: { resultPerPage: getResultsPerBucket(isTablet) },
  /** A further page of the anchor bar. */
  shortcuts: { resultPerPage: 20 },
  /** The page that is loaded to scroll to a row. */
  bucketJump: { resultPerPage: 20 },
  /** The channels that are loaded to scroll to a category of a guide. */
  categoryJump: { resultPerPage: 18 },
  /** What the watcher fills in where an action has no value. */
  fallback: {
    bucketPerPage: 5,
    resultPerPage: 5,
    bucketShortcutsPerPage: 20,
    displaySectionLinkBuckets: SHOW,
    displayEpgBuckets: HIDE,
    displayEmptyBucketShortcuts: SHOW,
  },
  /** What the API client sends for a request that the watcher has not completed. */
  query: {
    displaySectionLinkBuckets: HIDE,
    displayEpgBuckets: HIDE,
    displayEmptyBucketShortcuts: SHOW,
  },
} as const;

/** How many items of any other list one request loads. */
export const PAGE_SIZES = {
  athletes: 20,
  /** Programmes of the schedule that is attached to a video. */
  externalEPG: 25,
  fixtures: 20,
  golfers: 25,
  /** Channels of the guide screen. */
  guide: 20,
  /** Channels of the guide beside the player. */
  guideInPlayer: 25,
  /** Videos of a basketball game. */
  highlights: 20,
  playlist: getResultsPerBucket(isTablet),
  popular: 5,
  results: 10,
  season: getResultsPerBucket(isTablet),
  upcoming: 25,
  /** Videos before and after the one that plays. */
  upNext: 20,
  /** Watchlists, and the videos of one. */
  watchlists: 25,
} as const;
