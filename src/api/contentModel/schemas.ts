import * as s from '@/utils/schema';
import { isContentTypeEPG } from './contentTypes';
import type * as Enums from './enumerations';
import type { PagingInfo, RawItem } from './types';

export const contentId = s.numberOrString;
/** For feeds that send the same id as a number in one place and as a string in another. */
export const idAsString = s.map(contentId, String);
export const reference = s.object({ id: idAsString });
export const optionalId = s.optional(contentId);

export const optionalObject = <Shape extends Record<string, s.Schema<unknown>>>(shape: Shape) =>
  s.optional(s.object(shape));
export const optionalArray = <T>(item: s.Schema<T>) => s.optional(s.array(item));

/** A missing list counts as empty, but a value of another type is an error. */
export function list<T>(item: s.Schema<T>): s.Schema<T[]> {
  const array = s.array(item);
  return value => array(value ?? []);
}

/** Date formatters throw on an unparsable or out-of-range date. */
const date = <T extends string | number>(type: 'string' | 'number') =>
  s.guard(
    'a date',
    (value): value is T => typeof value === type && !Number.isNaN(new Date(value as T).getTime()),
  );
const dateString = date<string>('string');
export const optionalDateString = s.optional(dateString);
export const timestamp = date<number>('number');
const optionalTimestamp = s.optional(timestamp);
const optionalDate = s.either(dateString, optionalTimestamp);
const digits = s.guard(
  'digits',
  (value): value is string => typeof value === 'string' && /^\d+$/.test(value),
);

const paging: s.Schema<PagingInfo> = s.map(
  s.object({
    lastSeen: s.nullable(contentId),
    moreDataAvailable: s.withDefault(s.boolean, false),
  }),
  // Without a cursor, every request for the next page would return the first one again.
  info => ((info.lastSeen ?? '') === '' ? { ...info, moreDataAvailable: false } : info),
);
export const optionalPaging = s.optional(paging);
/** A list without valid paging has no next page. */
export const pagingSchema = s.withDefault(paging, { lastSeen: null, moreDataAvailable: false });
export const numberedPageFields = { page: s.optionalNumber, totalPages: s.optionalNumber };

/** Ad targeting keys. */
const daiKeyValues = s.optional(s.record(s.array(s.string)));
const accessLevel = s.optionalEnum<Enums.AccessTypes>();
const horizontalAlignment = s.optionalEnum<Enums.HorizontalAlignment>();
export const contentRating = optionalObject({ rating: s.string });
export const ssai = optionalObject({ neighbourhood: s.optionalString, daiKeyValues });

const programmeTexts = <T>(text: s.Schema<T>) => ({
  programme: text,
  episode: text,
  genre: text,
  description: text,
});

const liveProgramme = <T>(text: s.Schema<T>) =>
  optionalObject({
    ...programmeTexts(text),
    startDate: optionalDateString,
    endDate: optionalDateString,
    daiKeyValues,
  });

const programmingFields = <T>(text: s.Schema<T>) => ({
  channelId: optionalId,
  currentProgramme: liveProgramme(text),
  nextProgramme: liveProgramme(text),
});

export const programmingInfo = s.object(programmingFields(s.optionalString));

/** A string by language key, such as "en_US". */
const localisedText = optionalObject({ localisedValues: s.optional(s.record(s.string)) });

/** A channel's current and next programme in all languages, from a realtime message. */
export const localisedProgrammingInfoSchema = s.object({
  ...programmingFields(localisedText),
  liveEventId: optionalId,
  defaultLocale: optionalObject({ language: s.string, region: s.string }),
});

/** `startDate` and `endDate` are ISO 8601 strings. */
export const programmeSchema = s.object({
  ...programmeTexts(s.optionalString),
  /** Always set in a bucket, but the guide endpoint may omit it. */
  id: optionalId,
  startDate: dateString,
  endDate: dateString,
  thumbnailUrl: s.optionalString,
  /** Milliseconds in a bucket, but seconds from the guide endpoint. */
  duration: s.optionalNumber,
  vodId: optionalId,
  contentRating,
});

/** One bout of a fight event. */
export const subEvent = s.object({
  id: contentId,
  title: s.stringOrEmpty,
  details: optionalObject({
    type: s.openEnum<Enums.SubEventDetailsType>(),
    participants: optionalArray(
      s.object({
        /** The id at the statistics feed, which may have the prefix "fm". */
        fighterId: optionalId,
        name: s.stringOrEmpty,
        description: s.optionalString,
        thumbnailUrl: s.optionalString,
      }),
    ),
  }),
});

export const contentItemFields = {
  id: contentId,
  type: s.openEnum<Enums.EContentType>(),
  title: s.optionalString,
  description: s.optionalString,
  thumbnailUrl: s.optionalString,
  posterUrl: s.optionalString,
  accessLevel,
  /** The broadcasters that show the item where it is geo-blocked. */
  localBroadcasters: optionalArray(
    s.object({ name: s.stringOrEmpty, logo: s.optionalString, website: s.optionalString }),
  ),
  maxHeight: s.optionalNumber,
  audioOnly: s.optionalBoolean,
  audioTracks: optionalArray(
    s.object({ name: s.string, preselection: s.optionalEnum<Enums.PreselectionOption>() }),
  ),
  watermark: optionalObject({
    imageUrl: s.string,
    position: s.openEnum<Enums.WatermarkPosition>(),
    display: s.object({ dimension: s.openEnum<Enums.WatermarkDimension>(), percentage: s.number }),
  }),
  ssai,
  /** The URL of the stream information, present when playback details were requested. */
  playerUrlCallback: s.optionalString,

  /** Seconds. */
  duration: s.optionalNumber,
  /** Seconds already watched. */
  watchProgress: s.optionalNumber,
  favourite: s.optionalBoolean,
  contentDownload: optionalObject({ permission: s.openEnum<Enums.ContentDownloadPermissions>() }),
  isDownloadable: s.optionalBoolean,
  watchedAt: optionalDate,

  live: s.optionalBoolean,
  /** `startDate` and `endDate` are milliseconds since the epoch. */
  startDate: optionalTimestamp,
  endDate: optionalTimestamp,
  /** The venue. */
  location: s.optionalString,
  programmingInfo: s.optional(programmingInfo),
  favouriteChannel: s.optionalBoolean,
  externalDataProvider: optionalObject({ provider: s.string, id: idAsString }),
  stats: optionalObject({ id: contentId }),
  subEvents: optionalArray(subEvent),
  eventSchedule: s.optional(s.anyObject),
  /** The initial position in the event's schedule. */
  initialRoundAndSection: optionalObject({ round: s.optionalNumber, section: s.optionalNumber }),
  epgId: optionalId,

  playlistType: s.optionalEnum<Enums.PlaylistTypes>(),
  smallCoverUrl: s.optionalString,
  coverUrl: s.optionalString,
  titleUrl: s.optionalString,
  vodCount: s.either(s.map(digits, Number), s.optionalNumber),
  videosCount: s.optionalNumber,

  feedName: s.optionalString,
  /** Milliseconds since the epoch, or ISO 8601. */
  pubDate: optionalDate,

  sectionName: s.optionalString,
};

// Items of type EPG are normalised as channels in every list, so `programmes` is always checked.
const itemFields = { ...contentItemFields, programmes: optionalArray(programmeSchema) };

export const contentItemSchema = s.object(itemFields);
export const contentItemsSchema = list(contentItemSchema);

export const channelSchema = s.object({
  ...itemFields,
  id: optionalId,
  type: s.openEnum<'EPG'>(),
  categoryId: s.withDefault(contentId, ''),
  channelId: s.number,
  liveEventId: optionalId,
  name: s.stringOrEmpty,
  logoUrl: s.optionalString,
  secondaryLogoUrl: s.optionalString,
  brandColour: s.optionalString,
});

export const rawItemSchema: s.Schema<RawItem> = value =>
  isContentTypeEPG(Object(value).type) ? channelSchema(value) : contentItemSchema(value);

export const callToAction = s.object({
  ctaText: s.optionalString,
  link: s.object({
    type: s.openEnum<Enums.CtaLinkTypes>(),
    name: s.optionalString,
    url: s.optionalString,
    event: optionalObject({
      type: s.string,
      id: contentId,
      live: s.optional(s.boolean),
      playlistId: optionalId,
      seasonId: optionalId,
    }),
  }),
});

const background = optionalObject({
  imageUrl: s.optionalString,
  gradientTop: s.optionalBoolean,
  gradientRight: s.optionalBoolean,
  gradientLeft: s.optionalBoolean,
  gradientBottom: s.optionalBoolean,
});

const heroDisplayMode = s.optionalEnum<Enums.HeroDisplayMode>();

/** A promotional slide above the rows of a section. */
export const heroSchema = s.object({
  heroId: optionalId,
  enabled: s.optionalBoolean,
  background,
  title: s.optionalString,
  /** The URL of an image of the title. */
  titleImage: s.optionalString,
  channelLogo: s.optionalString,
  description: s.optionalString,
  /** Tags, separated by commas. */
  tagline: s.optionalString,
  alignmentHorizontal: horizontalAlignment,
  alignmentVertical: s.optionalEnum<Enums.VerticalAlignment>(),
  textAlignment: horizontalAlignment,
  heroComponentsDisplay: optionalObject({
    showTitle: heroDisplayMode,
    showDescription: heroDisplayMode,
    showPrimaryCta: heroDisplayMode,
  }),
  primaryButton: s.optional(callToAction),
  secondaryButton: s.optional(callToAction),
});

export const playlistHeaderFields = {
  title: s.optionalString,
  description: s.optionalString,
  coverUrl: s.optionalString,
  smallCoverUrl: s.optionalString,
  tags: optionalArray(s.string),
  metaFields: s.optional(s.anyObject),
};

export const programmeWindowFields = {
  maxProgrammeWindow: s.optionalNumber,
  maxProgrammeWindowSecs: s.optionalNumber,
};

/** A bucket's display settings. */
export const rowTypeData = s.object({
  rowType: s.optionalEnum<Enums.RowTypes>(),
  rowCount: s.optionalNumber,
  playlistImageType: s.optionalEnum<Enums.PlaylistImageTypes>(),
  displayPosters: s.optionalBoolean,
  hideMetadata: s.optionalBoolean,
  videoDurationDisplayMode: s.optionalEnum<Enums.DisplayMode>(),
  title: s.optionalString,
  description: s.optionalString,
  primaryCta: s.optional(callToAction),
  secondaryCta: s.optional(callToAction),
  textAlignment: horizontalAlignment,
  background,
});

const bucketFields = {
  ...playlistHeaderFields,
  ...programmeWindowFields,
  id: optionalId,
  bucketId: optionalId,
  exid: optionalId,
  name: s.optionalString,
  type: s.openEnum<Enums.OriginalBucketType>(),
  section: s.optionalString,
  contentList: list(rawItemSchema),
  paging: optionalPaging,
  rowTypeData: s.optional(rowTypeData),
  /** Of a programme guide. The favourites category has no title. */
  categories: optionalArray(
    s.object({ categoryId: contentId, title: s.nullable(s.string), iconUrl: s.optionalString }),
  ),
  backgroundVideoState: s.optionalString,
};

export const bucketSchema = s.object(bucketFields);

/** A bucket fetched on its own always gets `paging`, which `isBucketResponse` relies on. */
export const bucketPageSchema = s.object({ ...bucketFields, paging: pagingSchema });
