/*
 * Builds what the player needs to show ads with a stream. For server-side ads, the ids found in
 * the stream's URL are joined with ad parameters made from the video, the realm, the device and
 * the active session, and the parameters are cleaned on the way. For other streams, a tag template
 * from the realm's settings is filled in. Realm and session are read at the time of the call, so
 * the same video can give different results later.
 */
import { isContentLive, isOnAir } from '@/api/contentModel';
import { startupConfig } from '@/config/device';
import type { ServerSideAds } from '@/platform/videoEngine/types';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import type { ImaConfig } from '@/services/player';
import { slugify } from '@/services/utilities';
import { getActiveSession } from '@/store/session/slice';
import { getStore } from '@/store/store';
import { isObject } from '@/utils/isObject';
import type { AdConfig, Video } from './types';

/**
 * There is no trailing slash here; isIMAStream adds one so that a longer host name beginning with
 * the same text does not match.
 */
const IMA_STREAM_ORIGIN = 'https://dai.google.com';

/** Whether a stream has server-side ads. */
export const isIMAStream = (url: string) => url.startsWith(`${IMA_STREAM_ORIGIN}/`);

const VOD_STREAM = /content\/([^/]+)\/vid\/([^/]+)\/master\.m3u8\?auth-token=([^/]+)/;
const LIVE_STREAM = /event\/([^/]+)/;

export function getIMAConfig(url: string): ServerSideAds {
  // Whatever is not on demand is treated as live and identified by the part after "event/"; a URL
  // without one gives an empty object.
  if (!url.includes(`${IMA_STREAM_ORIGIN}/ondemand`)) {
    const assetKey = LIVE_STREAM.exec(url)?.[1];
    return assetKey ? { assetKey } : {};
  }
  const [, contentSourceId, videoId, token] = VOD_STREAM.exec(url) ?? [];
  if (!token) return {};
  // Just these two escapes are decoded: "t%7E1%3D%3D" becomes "t~1==", and any other escape stays
  // as it is.
  const authToken = token.replaceAll('%3D', '=').replaceAll('%7E', '~');
  return { contentSourceId, videoId, authToken };
}

/** Fills `{streamType}` and `{videoId}` in a realm's ad tag; other macros are the ad server's. */
export const replaceAdsPlaceholders = (
  template: string,
  { streamType, videoId }: { streamType: 'live' | 'vod'; videoId: number | string },
) =>
  template
    .replaceAll('{streamType}', streamType)
    .replaceAll('{videoId}', encodeURIComponent(videoId));

interface NormalizeOptions {
  toLowerCase?: boolean;
  removeNonEnglishChars?: boolean;
  removeEmptyChars?: boolean;
}

/** Digits and punctuation stay, because values such as "xml_vast4" and URLs need them. */
export const DEFAULT_NORMALIZE_OPTIONS: NormalizeOptions = {
  toLowerCase: true,
  removeNonEnglishChars: false,
  removeEmptyChars: true,
};

/** Always removes accents. */
export function normalizeString(
  text: string,
  {
    toLowerCase = true,
    removeNonEnglishChars = true,
    removeEmptyChars = false,
  }: NormalizeOptions = {},
) {
  // NFD splits an accented letter into the letter and a combining mark, which the replace then
  // drops, so "è" becomes "e". This has to happen before the a to z filter, which would otherwise
  // remove the whole letter.
  let result = (toLowerCase ? text.toLowerCase() : text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
  if (removeEmptyChars) result = result.replaceAll(' ', '');
  // The filter knows lower-case letters alone, so with toLowerCase off it drops capitals as well.
  return removeNonEnglishChars ? result.replace(/[^a-z]/g, '') : result;
}

/**
 * The options are passed explicitly because the defaults of normalizeString differ: they would
 * remove digits and punctuation.
 */
const normalize = (text: string) => normalizeString(text, DEFAULT_NORMALIZE_OPTIONS);

/** Keeps only the characters that an ad unit path may have, and drops its empty levels. */
export const sanitizeInventoryUnit = (path: string) =>
  normalize(path)
    .replace(/[^\w./-]/g, '')
    .replace(/\/+/g, '/')
    .replace(/\/$/, '');

/**
 * Values are cleaned but keys keep their spelling, and a key without a value stays: "Row=A b&x"
 * becomes "Row=ab&x=".
 */
const sanitizeCustomTargeting = (targeting: string) =>
  targeting
    .split('&')
    .map(pair => {
      const [key, value = ''] = pair.split('=');
      return `${key}=${normalize(value)}`;
    })
    .join('&');

type AdTagParameters = Record<string, unknown>;

const mapValues = (parameters: object, convert: (value: unknown, key: string) => unknown) =>
  Object.fromEntries(Object.entries(parameters).map(([key, value]) => [key, convert(value, key)]));

const isNested = (value: unknown): value is AdTagParameters => isObject(value);

const sanitizeString = (value: string, key: string) =>
  key === 'cust_params' ? sanitizeCustomTargeting(value) : normalize(value);

/**
 * This overload lets a record of strings keep its type, since each string is converted to a
 * string.
 */
export function sanitizeAdTagParameters(parameters: Record<string, string>): Record<string, string>;
export function sanitizeAdTagParameters(parameters: AdTagParameters): AdTagParameters;
export function sanitizeAdTagParameters(parameters: AdTagParameters): AdTagParameters {
  return mapValues(parameters, (value, key) => {
    if (typeof value === 'string') {
      // iu gets the stricter path rule: "/1//A b?" becomes "/1/ab".
      return key === 'iu' ? sanitizeInventoryUnit(value) : sanitizeString(value, key);
    }
    // Of the nested objects, cust_params alone is cleaned; other values are returned as they are.
    return key === 'cust_params' && isNested(value) ? sanitizeAdTagParameters(value) : value;
  });
}

/** Unlike `sanitizeAdTagParameters`, it has no rule for `iu` and cleans every nested object. */
export const sanitiseAdTagParams = (parameters: AdTagParameters): AdTagParameters =>
  mapValues(parameters, (value, key) => {
    if (typeof value === 'string') return sanitizeString(value, key);
    return isNested(value) ? sanitiseAdTagParams(value) : value;
  });

/**
 * Live content is targeted by its current programme, other content by its own ssai data. The keys
 * set here are spread after those values, so they win over an equal name.
 */
function getCustomTargeting(video: Partial<Video>, { row, neighbourhood }: AdConfig) {
  const targeted = isContentLive(video) ? video.programmingInfo?.currentProgramme : video.ssai;
  const isGuest = getActiveSession(getStore().getState()).user?.gue;
  const targeting: Record<string, string[]> = {
    ...targeted?.daiKeyValues,
    appbundle: [DeviceInfo.bundleId],
    deep_link: ['0'],
    subscriber: [isGuest ? '0' : '1'],
    ...(row && { row: [row] }),
    ...(neighbourhood && { neighbourhood: [neighbourhood] }),
  };
  // Repeated values are dropped: a key genre with a, b, a gives "genre=a,b".
  return Object.entries(targeting)
    .map(([key, values]) => `${key}=${[...new Set(values)].join(',')}`)
    .join('&');
}

function getAdTagParameters(video: Partial<Video>, adConfig: AdConfig) {
  const realm = DependencyManager.getRealmData();
  const { gamNetworkId = '', gamProductName = '' } = realm?.settings ?? {};
  const isLive = isContentLive(video);
  const page = [isLive ? 'live' : 'video', video.id, slugify(video.title ?? '')].join('/');
  const url = `https://${realm?.domains[0] ?? ''}/${page}`;
  // An empty neighbourhood also falls through to iuLevelFour. If both are empty, the unit path
  // ends in a slash, which sanitizeInventoryUnit removes.
  const unit = video.ssai?.neighbourhood || adConfig.iuLevelFour || '';
  return {
    an: gamProductName,
    cust_params: getCustomTargeting(video, adConfig),
    description_url: url,
    iu: `/${gamNetworkId}/${gamProductName}/${isLive ? 'live' : 'vod'}/${startupConfig.os}app/${unit}`,
    output: isLive ? 'xml_vast4' : 'xml_vmap4',
    url,
    vpa: isLive ? '2' : '1',
  };
}

/**
 * Converts milliseconds to whole seconds; a missing or unreadable date gives NaN, which the caller
 * filters out.
 */
const toSeconds = (date = '') => Math.round(Date.parse(date) / 1000);

/** The configuration of a stream with server-side ads. `language` is a key such as "en_US". */
export function getIMAConfigWithAdTagParams(
  url: string,
  video: Partial<Video>,
  adConfig: AdConfig | undefined,
  language: string,
): ImaConfig {
  const programme = video.programmingInfo?.currentProgramme;
  const startDate = toSeconds(programme?.startDate);
  const endDate = toSeconds(programme?.endDate);
  // A start date is left out when it is NaN, whereas the test on endDate drops NaN as well as zero
  // and below.
  return {
    ...getIMAConfig(url),
    adTagParameters: sanitizeAdTagParameters(getAdTagParameters(video, adConfig ?? {})),
    language,
    ...(!Number.isNaN(startDate) && { startDate }),
    ...(endDate > 0 && { endDate }),
  };
}

/** The tag of a stream without server-side ads, from the realm's settings. */
export function getAdTagUrl(video: Partial<Video>) {
  const { vastLiveURL, vastVodURL } = DependencyManager.getRealmData()?.settings ?? {};
  const template = isContentLive(video) ? vastLiveURL : vastVodURL;
  if (!template) return undefined;
  // The template follows the kind of content but streamType follows isOnAir, so live content that
  // is not on air fills the live template with "vod".
  const streamType = isOnAir(video) ? 'live' : 'vod';
  return replaceAdsPlaceholders(template, { streamType, videoId: String(video.id) });
}
