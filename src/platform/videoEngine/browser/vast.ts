/*
 * Turns an ad tag URL into a flat, ordered list of playable video ads and sends their tracking
 * calls. Fetching recurses through wrappers, and each level adds its tracking URLs to those
 * inherited, so an inline ad ends up reporting to the whole chain. An ad that cannot be resolved
 * reports an error to the URLs gathered so far and contributes an empty list, while a failure of
 * the outermost tag rejects.
 */
import { parseClockTime } from '../subtitles';

/** Tracking URLs by VAST event name, with `impression` and `error` among them. */
export type Tracking = { event: string; url: string }[];

export interface VastAd {
  id: string;
  title?: string;
  mediaUrl: string;
  duration: number;
  /**
   * Seconds into the ad, where 0 allows skipping at once and null never does.
   */
  skipOffset: number | null;
  tracking: Tracking;
}

const MAX_WRAPPER_DEPTH = 5;
const PREFERRED_HEIGHT = 720;

const getText = (element: Element | null) => element?.textContent?.trim() ?? '';
const findAll = (parent: ParentNode, selector: string) => [...parent.querySelectorAll(selector)];
const getNumber = (element: Element, attribute: string) => Number(element.getAttribute(attribute));
const isHttpUrl = (url: string) => /^https?:\/\//i.test(url);

/** Resolves a VAST tag to the linear ads to play in order. It rejects if the tag is unusable. */
export async function fetchAds(
  url: string,
  signal: AbortSignal,
  inherited: Tracking = [],
  depth = 0,
): Promise<VastAd[]> {
  const response = await fetch(expandMacros(url), { signal });
  if (!response.ok) throw new Error(`The ad tag failed with status ${response.status}`);
  const vast = new DOMParser().parseFromString(await response.text(), 'text/xml');

  // Ads with a sequence form a pod; those without one are alternatives to each other.
  const all = findAll(vast, 'VAST > Ad');
  const pod = all
    .filter(ad => ad.hasAttribute('sequence'))
    .sort((a, b) => getNumber(a, 'sequence') - getNumber(b, 'sequence'));

  // The ads resolve in parallel, yet `Promise.all` keeps their order. Each wrapper catches its own
  // failure, as one rejection would otherwise lose the whole pod.
  const resolved = (pod.length > 0 ? pod : all.slice(0, 1)).map(async ad => {
    const tracking = [...inherited, ...readTracking(ad)];
    const wrappedUrl = getText(ad.querySelector('Wrapper > VASTAdTagURI'));
    if (!wrappedUrl) return readInline(ad, tracking);
    // The first tag has depth 0, so a chain may follow five wrappers, and a sixth is dropped.
    if (depth >= MAX_WRAPPER_DEPTH) return drop(tracking, VastError.WRAPPER_LIMIT);
    return fetchAds(wrappedUrl, signal, tracking, depth + 1).catch(() =>
      drop(tracking, VastError.WRAPPER_TIMEOUT),
    );
  });
  return (await Promise.all(resolved)).flat();
}

export const VastError = {
  WRAPPER_TIMEOUT: 301,
  WRAPPER_LIMIT: 302,
  MEDIA_TIMEOUT: 402,
  MEDIA_UNSUPPORTED: 403,
  MEDIA_FAILED: 405,
} as const;

export function track(tracking: Tracking, event: string, errorCode?: number) {
  for (const { url } of tracking.filter(it => it.event === event)) {
    // A lost tracking call must not disturb playback.
    fetch(expandMacros(url, errorCode), { mode: 'no-cors', keepalive: true }).catch(() => {});
  }
}

function drop(tracking: Tracking, errorCode: number): VastAd[] {
  track(tracking, 'error', errorCode);
  return [];
}

/**
 * The cache buster always has eight digits, from 10000000 to 99999999. Without an error code, its
 * macro becomes -1.
 */
const expandMacros = (url: string, errorCode?: number) =>
  url
    .replaceAll('[ERRORCODE]', String(errorCode ?? -1))
    .replaceAll('[CACHEBUSTING]', String(Math.floor(1e7 + Math.random() * 9e7)))
    .replaceAll('[TIMESTAMP]', encodeURIComponent(new Date().toISOString()));

const readTracking = (ad: Element): Tracking =>
  findAll(ad, 'Impression, Error, Linear Tracking')
    .map(element => ({
      event: element.getAttribute('event') ?? element.tagName.toLowerCase(),
      url: getText(element),
    }))
    .filter(({ url }) => isHttpUrl(url));

function readInline(ad: Element, tracking: Tracking): VastAd[] {
  const linear = ad.querySelector('InLine Linear');
  // A missing height counts as 0, a distance of 720, so a 1080 file at distance 360 is preferred
  // to it.
  const distance = (file: Element) => Math.abs(getNumber(file, 'height') - PREFERRED_HEIGHT);
  const [file] = findAll(ad, 'InLine Linear MediaFile')
    .filter(
      it => /^video\/(mp4|webm)/.test(it.getAttribute('type') ?? '') && isHttpUrl(getText(it)),
    )
    .sort((a, b) => distance(a) - distance(b));
  if (!linear || !file) return drop(tracking, VastError.MEDIA_UNSUPPORTED);

  const duration = parseClockTime(getText(linear.querySelector('Duration'))) || 0;
  return [
    {
      id: ad.getAttribute('id') ?? '',
      title: getText(ad.querySelector('AdTitle')) || undefined,
      mediaUrl: getText(file),
      duration,
      skipOffset: readOffset(linear.getAttribute('skipoffset'), duration),
      tracking,
    },
  ];
}

/** An offset is a time or a percentage of the duration. */
function readOffset(offset: string | null, duration: number) {
  if (!offset) return null;
  const isShare = offset.endsWith('%');
  // With a duration of 40, "25%" gives 10 seconds.
  const seconds = isShare ? (Number.parseFloat(offset) / 100) * duration : parseClockTime(offset);
  return Number.isNaN(seconds) ? null : seconds;
}
