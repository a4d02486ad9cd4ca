import { isContentLive } from '@/api/contentModel';
import { startupConfig } from '@/config/device';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import type { ImaConfig } from '@/services/player';
import { getIMAConfig, sanitizeAdTagParameters } from '@/services/player/ads';
import { slugify } from '@/services/utilities';
import { getActiveSession } from '@/store/session/slice';
import { getStore } from '@/store/store';
import type { AdConfig, Video } from './types';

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
  return {
    ...getIMAConfig(url),
    adTagParameters: sanitizeAdTagParameters(getAdTagParameters(video, adConfig ?? {})),
    language,
    ...(!Number.isNaN(startDate) && { startDate }),
    ...(endDate > 0 && { endDate }),
  };
}
