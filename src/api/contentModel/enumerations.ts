/*
 * Defines the fixed strings that the content model shares with the backend, the store and the
 * screens. Each set is a constant object with a type of the same name, so code can compare with a
 * named value and signatures can accept the matching union. The objects are plain data without
 * side effects, and some names are aliases of one another. Backend strings must keep their exact
 * spelling and case, because they are compared as they arrive.
 */
import type { ValueOf } from '@/utils/valueOf';

export const EContentType = {
  LIVE: 'LIVE',
  LIVE_EVENT: 'LIVE_EVENT',
  VOD: 'VOD',
  VOD_VIDEO: 'VOD_VIDEO',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  PLAYLIST: 'PLAYLIST',
  WATCHLIST: 'WATCHLIST',
  UPCOMING: 'UPCOMING',
  DATA_FEED: 'DATA_FEED',
  SECTION_LINK: 'SECTION_LINK',
  EPG: 'EPG',
} as const;
/**
 * Derived from the object above, so a new entry widens the union by itself. Parameters typed with
 * it also accept the plain string, such as "LIVE".
 */
export type EContentType = ValueOf<typeof EContentType>;

/** A bucket's type as the backend sends it. */
export const OriginalBucketType = {
  AD_SOURCE: 'AD_SOURCE',
  DATA_FEED: 'DATA_FEED',
  DYNAMIC_WATCHLIST: 'DYNAMIC_WATCHLIST',
  EPG: 'EPG',
  EPG_NOW_NEXT: 'EPG_NOW_NEXT',
  LIST_OF_WATCHLISTS: 'LIST_OF_WATCHLISTS',
  LIVE: 'LIVE',
  PLAYLISTS: 'PLAYLISTS',
  SEASONS: 'SEASONS',
  SECTION_LINK: 'SECTION_LINK',
  UPCOMING: 'UPCOMING',
  VOD_FAVOURITES: 'VOD_FAVOURITES',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  VOD_RECOMMENDATIONS: 'VOD_RECOMMENDATIONS',
  VOD_RESUME: 'VOD_RESUME',
  VOD_VIDEO: 'VOD_VIDEO',
  WATCHLIST: 'WATCHLIST',
} as const;
/**
 * Wider than the store's set: values such as VOD_RESUME, VOD_FAVOURITES, PLAYLISTS and AD_SOURCE
 * have no equal in `BucketType`. A backend type therefore has to be translated before it is
 * stored, not merely copied.
 */
export type OriginalBucketType = ValueOf<typeof OriginalBucketType>;

/** A bucket's type in the store. */
export const BucketType = {
  DATA_FEED: 'DATA_FEED',
  /** Built on the device, as search results are. */
  DYNAMIC: 'DYNAMIC',
  EPG: 'EPG',
  EPG_NOW_NEXT: 'EPG_NOW_NEXT',
  LIST_OF_WATCHLISTS: 'LIST_OF_WATCHLISTS',
  LIVE: 'LIVE',
  SEASONS: 'SEASONS',
  SECTION_LINK: 'SECTION_LINK',
  VOD: 'VOD',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  WATCHLIST: 'WATCHLIST',
} as const;
/**
 * DYNAMIC and VOD occur on this side only, so neither is a value of `OriginalBucketType`.
 */
export type BucketType = ValueOf<typeof BucketType>;

/** The built-in sections. The backend may define others. */
export const ContentSection = {
  BROWSE: 'browse',
  EPG: 'epg',
  FAVOURITE: 'favourite',
  HISTORY: 'history',
  HOME: 'home',
  NEWS: 'news',
  PLAYLIST: 'playlist',
  SCHEDULE: 'schedule',
  SEARCH: 'search',
} as const;
/**
 * Names the built-in sections alone. `SectionRequest.section` is a plain string for that reason,
 * and code must cope with names outside this union.
 */
export type ContentSection = ValueOf<typeof ContentSection>;

/**
 * PLAYLIST, HISTORY and FAVOURITE are also the keys by which `getSectionSchema` finds its
 * validator. The match is exact: "/playlist" finds the playlist schema, while "/playlist/12" would
 * fall through to the bucket or section schema.
 */
export const Endpoints = {
  CONTENT: '/content',
  CONTENT_BY_TAG: '/tagged/vod',
  CONTENT_BY_EVENT_ID: '/vods/live',
  EPG_CATEGORY: '/epg/content/category',
  EPG_FAVOURITE_CHANNEL: '/epg/favourite/channel/add',
  EPG_PROGRAMMES: '/epg/content/programmes',
  EPG_UNFAVOURITE_CHANNEL: '/epg/favourite/channel/remove',
  FAVOURITE: '/favourite/vods',
  HISTORY: '/customer/history/vod',
  PLAYLIST: '/playlist',
  POPULAR: '/popular',
} as const;
export type Endpoints = ValueOf<typeof Endpoints>;

export const AccessTypes = {
  GRANTED: 'GRANTED',
  /** Not available in the user's country, where a local broadcaster may show it. */
  GEOBLOCKED: 'GEOBLOCKED',
  GRANTED_ON_SIGN_IN: 'GRANTED_ON_SIGN_IN',
} as const;
/**
 * Of these only GRANTED passes `isWatchable`; GRANTED_ON_SIGN_IN still counts as locked.
 */
export type AccessTypes = ValueOf<typeof AccessTypes>;

export const AllowanceState = { ALLOWED: 'ALLOWED', DISALLOWED: 'DISALLOWED' } as const;
export type AllowanceState = ValueOf<typeof AllowanceState>;

/**
 * The same object under a second name, so an entry added to `AllowanceState` appears here too.
 */
export const ContentDownloadPermissions = AllowanceState;
export type ContentDownloadPermissions = AllowanceState;

/**
 * A missing value is not the same as SHOW: `isBucketDurationEnabled` is true only for an explicit
 * SHOW.
 */
export const DisplayMode = { SHOW: 'SHOW', HIDE: 'HIDE' } as const;
export type DisplayMode = ValueOf<typeof DisplayMode>;

/**
 * An alias, so values of `DisplayState` and `DisplayMode` are interchangeable.
 */
export const DisplayState = DisplayMode;
export type DisplayState = DisplayMode;

/** Whether a hero shows an element. Only DISABLED hides it. */
export const HeroDisplayMode = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;
export type HeroDisplayMode = ValueOf<typeof HeroDisplayMode>;

/**
 * FEATURED and INLINE make the first non-empty row special in `isFirstBucketSpecial`. The other
 * row types do so only through a playlist type or posters.
 */
export const RowTypes = {
  BASIC: 'BASIC',
  FEATURED: 'FEATURED',
  INLINE: 'INLINE',
  GENERAL: 'GENERAL',
  SOCIAL: 'SOCIAL',
} as const;
export type RowTypes = ValueOf<typeof RowTypes>;

/**
 * NONE and a missing value mean the same to `isPlaylistImageTypeNone`. POSTER is not the only way
 * to get posters, as `displayPosters` requests them too.
 */
export const PlaylistImageTypes = { POSTER: 'POSTER', TITLE: 'TITLE', NONE: 'NONE' } as const;
export type PlaylistImageTypes = ValueOf<typeof PlaylistImageTypes>;

/** The card types other than video cards. */
export const CardTypes = {
  DATA_FEED: 'DATA_FEED',
  VOD_PLAYLIST: 'VOD_PLAYLIST',
  PLAYLIST: 'PLAYLIST',
  SECTION_LINK: 'SECTION_LINK',
} as const;
export type CardTypes = ValueOf<typeof CardTypes>;

/** A SEASON playlist opens its series instead of the playlist page. */
export const PlaylistTypes = { BASIC: 'BASIC', SEASON: 'SEASON' } as const;
export type PlaylistTypes = ValueOf<typeof PlaylistTypes>;

/**
 * Singular alias of `PlaylistTypes`; both names refer to one object.
 */
export const PlaylistType = PlaylistTypes;
export type PlaylistType = PlaylistTypes;

/** The target type of an internal link. */
export const LinkTypes = {
  VOD: 'VOD',
  LIVE: 'LIVE',
  PLAYLIST: 'PLAYLIST',
  WATCH_PLAYLIST: 'WATCH_PLAYLIST',
  WATCH_WATCHLIST: 'WATCH_WATCHLIST',
  EXTERNAL: 'EXTERNAL',
  SECTION_LINK: 'SECTION_LINK',
  SEASON: 'SEASON',
  EPG: 'EPG',
} as const;
/**
 * Describes `link.event.type`, the thing a link leads to, whereas `CtaLinkTypes` describes
 * `link.type`, the sort of link.
 */
export type LinkTypes = ValueOf<typeof LinkTypes>;

/**
 * Keys and values differ here: the key CONTENT stands for "ContentLink". Compare with the
 * constants, since the key name never equals the string that is sent.
 */
export const CtaLinkTypes = {
  EXTERNAL: 'ExternalLink',
  CONTENT: 'ContentLink',
  ADD_TO_WATCHLIST: 'AddToWatchlistLink',
  ADD_TO_FAVOURITES: 'AddToFavouritesLink',
  SECTION: 'SectionNameLink',
} as const;
export type CtaLinkTypes = ValueOf<typeof CtaLinkTypes>;

/**
 * Heroes use this set twice, for the position of the block and for the text inside it. The middle
 * is CENTER here but MIDDLE in `VerticalAlignment`.
 */
export const HorizontalAlignment = { LEFT: 'LEFT', CENTER: 'CENTER', RIGHT: 'RIGHT' } as const;
export type HorizontalAlignment = ValueOf<typeof HorizontalAlignment>;

export const VerticalAlignment = { TOP: 'TOP', MIDDLE: 'MIDDLE', BOTTOM: 'BOTTOM' } as const;
export type VerticalAlignment = ValueOf<typeof VerticalAlignment>;

export const AnimationType = { NONE: 'NONE', PARALLAX: 'PARALLAX' } as const;
export type AnimationType = ValueOf<typeof AnimationType>;

export const SubEventDetailsType = { PARTICIPANTS: 'PARTICIPANTS', MMA: 'MMA' } as const;
export type SubEventDetailsType = ValueOf<typeof SubEventDetailsType>;

/**
 * These values are lower case, so "VTT" does not match.
 */
export const SubtitleFormats = { VTT: 'vtt', SCC: 'scc', SRT: 'srt' } as const;
export type SubtitleFormats = ValueOf<typeof SubtitleFormats>;

/** The video dimension that a watermark's size is relative to. */
export const WatermarkDimension = { HEIGHT: 'HEIGHT', WIDTH: 'WIDTH' } as const;
export type WatermarkDimension = ValueOf<typeof WatermarkDimension>;

export const WatermarkPosition = {
  TOP_RIGHT: 'TOP_RIGHT',
  TOP_LEFT: 'TOP_LEFT',
  BOTTOM_RIGHT: 'BOTTOM_RIGHT',
  BOTTOM_LEFT: 'BOTTOM_LEFT',
} as const;
export type WatermarkPosition = ValueOf<typeof WatermarkPosition>;

/** PRESELECTED marks the player's default audio track. */
export const PreselectionOption = { NONE: 'NONE', PRESELECTED: 'PRESELECTED' } as const;
export type PreselectionOption = ValueOf<typeof PreselectionOption>;

export const ContentCategoryTypes = { FAVOURITE: 'FAVOURITE', CURATED: 'CURATED' } as const;
export type ContentCategoryTypes = ValueOf<typeof ContentCategoryTypes>;

export const ContentOrderDirection = { FORWARD: 'FORWARD', BACKWARD: 'BACKWARD' } as const;
export type ContentOrderDirection = ValueOf<typeof ContentOrderDirection>;

/** The section flag that a request sets. */
export const FetchingKeys = {
  IS_FETCHING: 'isFetching',
  IS_FETCHING_NEXT: 'isFetchingNext',
} as const;
/**
 * The values are property names, so renaming the flag in the state means changing the string here.
 * `ContentBucket` has an `isFetchingNext` flag of its own.
 */
export type FetchingKeys = ValueOf<typeof FetchingKeys>;

/**
 * `getVideoPlaybackState` derives these from an item. Progress of 7 out of 60 gives VOD_STARTED
 * and 60 out of 60 gives VOD_ENDED. A live item that is not on air gets LIVE_UPCOMING whatever its
 * start date, so use `getIsUpcomingEvent` where the date matters.
 */
export const VideoStates = {
  VOD: 'vod',
  VOD_STARTED: 'vod_started',
  VOD_ENDED: 'vod_ended',
  LIVE_STARTED: 'live_started',
  LIVE_UPCOMING: 'live_upcoming',
} as const;
export type VideoStates = ValueOf<typeof VideoStates>;

/** Maps a content type to its playback kind; unlisted types cannot be played. */
export const VideoTypesConstants = {
  VOD: 'VOD',
  VOD_VIDEO: 'VOD',
  LIVE: 'LIVE',
  LIVE_EVENT: 'LIVE',
  VOD_PLAYLIST: 'PLAYLIST',
} as const;
/**
 * The union of the playback kinds VOD, LIVE and PLAYLIST, not of the content types that serve as
 * keys. `getContentType` looks types up through a Map, so an inherited name such as "toString"
 * gives null.
 */
export type VideoTypesConstants = ValueOf<typeof VideoTypesConstants>;

/** Which playback details an item request includes. */
export const IncludePlaybackDetailsType = { NONE: 'NONE', URL: 'URL', ALL: 'ALL' } as const;
/**
 * Reading `playerUrlCallback` from an item depends on this choice, because the field comes only
 * with requested playback details.
 */
export type IncludePlaybackDetailsType = ValueOf<typeof IncludePlaybackDetailsType>;
