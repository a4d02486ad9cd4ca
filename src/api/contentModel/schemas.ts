import * as s from '@/utils/schema';
import { isContentTypeEPG } from './contentTypes';
import type * as Enums from './enumerations';
import type { HeroData } from './heroes';
import type {
  ContentItem,
  LocalisedProgrammingInfo,
  PagingInfo,
  RawBucket,
  RawChannel,
  RawItem,
  RawProgramme,
  RowTypeData,
} from './types';

/** Makes `tsc` fail when a field is added to a type but not to its schema. */
type AllFields<T> = Record<keyof T, unknown>;

export const contentId = s.either(s.number, s.string);
/** For feeds that send the same id as a number in one place and as a string in another. */
export const idAsString = s.map(contentId, String);
export const optionalId = s.optional(contentId);
export const optionalString = s.optional(s.string);
export const optionalNumber = s.optional(s.number);
export const optionalBoolean = s.optional(s.boolean);
export const stringOrEmpty = s.withDefault(s.string, '');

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
export const numberedPageFields = { page: optionalNumber, totalPages: optionalNumber };

const daiKeyValues = s.optional(s.record(s.array(s.string)));
const accessLevel = s.optionalEnum<Enums.AccessTypes>();
const horizontalAlignment = s.optionalEnum<Enums.HorizontalAlignment>();
export const contentRating = optionalObject({ rating: s.string });
export const ssai = optionalObject({ neighbourhood: optionalString, daiKeyValues });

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

export const localisedProgrammingInfoSchema: s.Schema<LocalisedProgrammingInfo> = s.object({
  ...programmingFields(optionalObject({ localisedValues: s.optional(s.record(s.string)) })),
  liveEventId: optionalId,
  defaultLocale: optionalObject({ language: s.string, region: s.string }),
});

export const programmeSchema: s.Schema<RawProgramme> = s.object({
  ...programmeTexts(optionalString),
  id: optionalId,
  startDate: dateString,
  endDate: dateString,
  thumbnailUrl: optionalString,
  duration: optionalNumber,
  vodId: optionalId,
  contentRating,
} satisfies AllFields<RawProgramme>);

export const contentItemFields = {
  id: contentId,
  type: s.openEnum<Enums.EContentType>(),
  title: optionalString,
  description: optionalString,
  thumbnailUrl: optionalString,
  posterUrl: optionalString,
  accessLevel,
  localBroadcasters: optionalArray(
    s.object({ name: stringOrEmpty, logo: optionalString, website: optionalString }),
  ),
  maxHeight: optionalNumber,
  audioOnly: optionalBoolean,
  audioTracks: optionalArray(
    s.object({ name: s.string, preselection: s.optionalEnum<Enums.PreselectionOption>() }),
  ),
  watermark: optionalObject({
    imageUrl: s.string,
    position: s.openEnum<Enums.WatermarkPosition>(),
    display: s.object({ dimension: s.openEnum<Enums.WatermarkDimension>(), percentage: s.number }),
  }),
  ssai,
  playerUrlCallback: optionalString,
  duration: optionalNumber,
  watchProgress: optionalNumber,
  favourite: optionalBoolean,
  contentDownload: optionalObject({ permission: s.openEnum<Enums.ContentDownloadPermissions>() }),
  isDownloadable: optionalBoolean,
  watchedAt: optionalDate,
  live: optionalBoolean,
  startDate: optionalTimestamp,
  endDate: optionalTimestamp,
  location: optionalString,
  programmingInfo: optionalObject(programmingFields(optionalString)),
  favouriteChannel: optionalBoolean,
  externalDataProvider: optionalObject({ provider: s.string, id: s.map(contentId, String) }),
  stats: optionalObject({ id: contentId }),
  subEvents: optionalArray(
    s.object({
      id: contentId,
      title: stringOrEmpty,
      details: optionalObject({
        type: s.openEnum<Enums.SubEventDetailsType>(),
        participants: optionalArray(
          s.object({
            fighterId: optionalId,
            name: stringOrEmpty,
            description: optionalString,
            thumbnailUrl: optionalString,
          }),
        ),
      }),
    }),
  ),
  eventSchedule: s.optional(s.anyObject),
  initialRoundAndSection: optionalObject({ round: optionalNumber, section: optionalNumber }),
  epgId: optionalId,
  playlistType: s.optionalEnum<Enums.PlaylistTypes>(),
  smallCoverUrl: optionalString,
  coverUrl: optionalString,
  titleUrl: optionalString,
  vodCount: s.either(s.map(digits, Number), optionalNumber),
  videosCount: optionalNumber,
  feedName: optionalString,
  pubDate: optionalDate,
  sectionName: optionalString,
} satisfies AllFields<ContentItem>;

// Items of type EPG are normalised as channels in every list, so `programmes` is always checked.
const itemFields = { ...contentItemFields, programmes: optionalArray(programmeSchema) };

export const contentItemSchema: s.Schema<ContentItem> = s.object(itemFields);
export const contentItemsSchema = list(contentItemSchema);

const channelSchema: s.Schema<RawChannel> = s.object({
  ...itemFields,
  id: optionalId,
  type: s.openEnum<'EPG'>(),
  categoryId: s.withDefault(contentId, ''),
  channelId: s.number,
  liveEventId: optionalId,
  name: stringOrEmpty,
  logoUrl: optionalString,
  secondaryLogoUrl: optionalString,
  brandColour: optionalString,
} satisfies AllFields<RawChannel>);

export const rawItemSchema: s.Schema<RawItem> = value =>
  isContentTypeEPG(Object(value).type) ? channelSchema(value) : contentItemSchema(value);

const callToAction = optionalObject({
  ctaText: optionalString,
  link: s.object({
    type: s.openEnum<Enums.CtaLinkTypes>(),
    name: optionalString,
    url: optionalString,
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
  imageUrl: optionalString,
  gradientTop: optionalBoolean,
  gradientRight: optionalBoolean,
  gradientLeft: optionalBoolean,
  gradientBottom: optionalBoolean,
});

const heroDisplayMode = s.optionalEnum<Enums.HeroDisplayMode>();

export const heroSchema: s.Schema<HeroData> = s.object({
  heroId: optionalId,
  enabled: optionalBoolean,
  background,
  title: optionalString,
  titleImage: optionalString,
  channelLogo: optionalString,
  description: optionalString,
  tagline: optionalString,
  alignmentHorizontal: horizontalAlignment,
  alignmentVertical: s.optionalEnum<Enums.VerticalAlignment>(),
  textAlignment: horizontalAlignment,
  heroComponentsDisplay: optionalObject({
    showTitle: heroDisplayMode,
    showDescription: heroDisplayMode,
    showPrimaryCta: heroDisplayMode,
  }),
  primaryButton: callToAction,
  secondaryButton: callToAction,
} satisfies AllFields<HeroData>);

export const playlistHeaderFields = {
  title: optionalString,
  description: optionalString,
  coverUrl: optionalString,
  smallCoverUrl: optionalString,
  tags: optionalArray(s.string),
  metaFields: s.optional(s.anyObject),
};

export const programmeWindowFields = {
  maxProgrammeWindow: optionalNumber,
  maxProgrammeWindowSecs: optionalNumber,
};

const bucketFields = {
  ...playlistHeaderFields,
  ...programmeWindowFields,
  id: optionalId,
  bucketId: optionalId,
  exid: optionalId,
  name: optionalString,
  type: s.openEnum<Enums.OriginalBucketType>(),
  section: optionalString,
  contentList: list(rawItemSchema),
  paging: optionalPaging,
  rowTypeData: optionalObject({
    rowType: s.optionalEnum<Enums.RowTypes>(),
    rowCount: optionalNumber,
    playlistImageType: s.optionalEnum<Enums.PlaylistImageTypes>(),
    displayPosters: optionalBoolean,
    hideMetadata: optionalBoolean,
    videoDurationDisplayMode: s.optionalEnum<Enums.DisplayMode>(),
    title: optionalString,
    description: optionalString,
    primaryCta: callToAction,
    secondaryCta: callToAction,
    textAlignment: horizontalAlignment,
    background,
  } satisfies AllFields<RowTypeData>),
  categories: optionalArray(
    s.object({ categoryId: contentId, title: s.nullable(s.string), iconUrl: optionalString }),
  ),
  backgroundVideoState: optionalString,
};

export const bucketSchema: s.Schema<RawBucket> = s.object(bucketFields);

/** A bucket fetched on its own always gets `paging`, which `isBucketResponse` relies on. */
export const bucketPageSchema: s.Schema<RawBucket> = s.object({
  ...bucketFields,
  paging: pagingSchema,
});
