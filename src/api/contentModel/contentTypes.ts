/*
 * Sorts items by kind and builds the keys under which the store holds them. Tests on a bare type
 * string do the comparing, and the variants that take an item hand its `type` to them. Pairs of
 * backend types that mean the same kind, such as VOD and VOD_VIDEO, are joined here, so callers
 * should use these helpers instead of comparing strings. A missing item or type belongs to no
 * kind.
 */
import { EContentType, LinkTypes } from './enumerations';
import type { ContentId, ContentItem, CtaData, EPGChannelItem, RawChannel } from './types';

type Typed = { type?: string };

/** The key of an item in the store. */
export const getContentKey = ({ type, id }: { type: string; id: ContentId }) => `${type}.${id}`;
/**
 * Id 12 gives "LIVE.12". An event of type LIVE_EVENT has another key, so use `getLiveKeys` when
 * the type is unknown.
 */
export const getLiveKey = (id: ContentId) => getContentKey({ type: EContentType.LIVE, id });
/** Where an event can be stored. Messages do not say which of the two live types it has. */
export const getLiveKeys = (id: ContentId) => [
  getLiveKey(id),
  getContentKey({ type: EContentType.LIVE_EVENT, id }),
];
export const getVodKey = (id: ContentId) => getContentKey({ type: EContentType.VOD, id });

/**
 * Tells the kind of item only, not whether it is being broadcast; `isOnAir` does that.
 */
export const isContentTypeLive = (type?: string) =>
  type === EContentType.LIVE || type === EContentType.LIVE_EVENT;
export const isContentTypeVod = (type?: string) =>
  type === EContentType.VOD || type === EContentType.VOD_VIDEO;
export const isContentTypePlaylist = (type?: string) =>
  type === EContentType.PLAYLIST || type === EContentType.VOD_PLAYLIST;
export const isContentTypeDataFeed = (type?: string) => type === EContentType.DATA_FEED;
export const isContentTypeSectionLink = (type?: string) => type === EContentType.SECTION_LINK;
export const isContentTypeEPG = (type?: string) => type === EContentType.EPG;

export const isContentLive = (item?: Typed) => isContentTypeLive(item?.type);
export const isContentVod = (item?: Typed) => isContentTypeVod(item?.type);
export const isContentPlaylist = (item?: Typed) => isContentTypePlaylist(item?.type);
export const isContentDataFeed = (item?: Typed) => isContentTypeDataFeed(item?.type);
export const isContentSectionLink = (item?: Typed) => isContentTypeSectionLink(item?.type);
/**
 * Narrows the item to a channel on the strength of `type` alone, so whoever sets EPG must also
 * fill in the channel fields.
 */
export const isContentEPG = (item?: ContentItem): item is EPGChannelItem =>
  isContentTypeEPG(item?.type);
export const isRawChannel = (item: ContentItem | RawChannel): item is RawChannel =>
  isContentTypeEPG(item.type);

/** Whether a live event streams a channel of the programme guide. */
export const isContentEPGLive = (item?: ContentItem) =>
  isContentLive(item) && Boolean(item?.programmingInfo?.channelId);

/**
 * One video is enough, so a mixed list passes and an empty list does not.
 */
export const isContentListVods = (items: Typed[]) => items.some(isContentVod);

type Link = Partial<CtaData['link']>;

export const isExternalLink = (link?: Link) => Boolean(link?.url);
/**
 * Tested apart from `url`, so a link with neither field is neither external nor internal.
 */
export const isInternalLink = (link?: Link) => Boolean(link?.event);
/**
 * Matches PLAYLIST only; WATCH_PLAYLIST is a separate target.
 */
export const isInternalLinkEventPlaylist = (event?: Typed) => event?.type === LinkTypes.PLAYLIST;
export const isInternalLinkEventCustomSection = (event?: Typed) =>
  event?.type === LinkTypes.SECTION_LINK;
