import {
  type ContentId,
  EContentType,
  type EPGProgrammeItem,
  isContentLive,
  isOnAir,
  PreselectionOption,
} from '@/api/contentModel';
import { apiConfig, isApiEnvironment } from '@/config/api';
import { buildConfig, getRealmConfig } from '@/config/build';
import { environmentConfig } from '@/config/environment';
import { DependencyManager } from '@/services/dependencyManager';
import {
  type LimitedSeekableRange,
  MuxKeys,
  type PlayerAnalyticsConfig,
  type PlayerSource,
  VIDEO_PROGRESS_INTERVAL_SEC,
} from '@/services/player';
import type { RealmSettings } from '@/services/realm';
import { isAndroid } from '@/services/utilities';
import type { DownloadItem, StartedDownload } from '@/store/download/types';
import { isDev } from '@/store/environment/selectors';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { appendQuery } from '@/utils/appendQuery';
import { getAdTagUrl, getIMAConfigWithAdTagParams, isIMAStream } from './ads';
import { getBeaconEndpoint } from './beaconUrl';
import { VideoTransformers } from './streams';
import type { AdConfig, Video } from './types';
import { getWatermark } from './watermark';

export interface SourceOptions {
  adConfig?: AdConfig;
  /** The guide channel that the video was opened from. */
  channel?: { programmes: Pick<EPGProgrammeItem, 'id' | 'startDate' | 'endDate'>[] };
  downloadedContent?: StartedDownload | DownloadItem | null;
  /** Such as "en_US". */
  language: string;
  selectedAudioTrack?: string;
  shouldPlayOffline?: boolean;
  showExternalSideBar?: boolean;
  programmeId?: ContentId;
  resumePosition?: number;
  thumbnailUrl?: string;
  video?: Partial<Video>;
}

const VOD_DELAY = 3;

const getRealmSettings = (): Partial<RealmSettings> =>
  DependencyManager.getRealmData()?.settings ?? {};

/** The player's sources, in the order in which it falls back through them. */
export function transform(options: SourceOptions): PlayerSource[] | undefined {
  const { shouldPlayOffline, downloadedContent, video } = options;
  if (!shouldPlayOffline) return video && getOnlineSources(video, options);
  return downloadedContent ? getOfflineSources(downloadedContent, options) : undefined;
}

function getOnlineSources(video: Partial<Video>, options: SourceOptions): PlayerSource[] {
  const { adConfig, language } = options;
  const isLiveType = isContentLive(video);
  const withDvr = (url: string) =>
    isLiveType ? appendQuery(url, `dvr=${Boolean(getRealmSettings().hasDvr)}`) : url;
  const limitedSeekableRange = getSeekableRange(video, options);
  const preselectedTrack = video.audioTracks?.find(
    ({ preselection }) => preselection === PreselectionOption.PRESELECTED,
  );

  return (video.hls ?? []).map(({ url, subtitles }) => ({
    ...describe(video, options),
    uri: withDvr(url),
    live: isOnAir(video),
    imageUri: options.thumbnailUrl || video.thumbnailUrl,
    isAudioOnly: Boolean(video.audioOnly),
    selectedAudioTrack: options.selectedAudioTrack || preselectedTrack?.name,
    subtitles: VideoTransformers.getFormattedSubtitles(subtitles),
    resumePosition: options.resumePosition ?? video.watchProgress,
    delay: isLiveType ? undefined : VOD_DELAY,
    adTagUrl: getAdTagUrl(video),
    metadata: getWatermark(video),
    tempShowStatIconInsteadOfCalendar: getRealmConfig().showsStatIconInPlayer ?? false,
    ...(isIMAStream(url) && { ima: getIMAConfigWithAdTagParams(url, video, adConfig, language) }),
    ...(limitedSeekableRange && { limitedSeekableRange }),
  }));
}

function getOfflineSources(
  download: StartedDownload | DownloadItem,
  options: SourceOptions,
): PlayerSource[] {
  if (!('url' in download) || !download.url) return [];
  const { url, subtitles, thumbnailUrl, watchProgress } = download;
  return [
    {
      ...describe(download, options),
      uri: url,
      imageUri: thumbnailUrl,
      subtitles,
      // The item's `progress` is that of its transfer.
      resumePosition: watchProgress,
      delay: VOD_DELAY,
      shouldPlayOffline: true,
    },
  ];
}

/** The fields that online and offline sources share. */
function describe(video: Partial<Video>, { showExternalSideBar = false }: SourceOptions) {
  return {
    id: String(video.id),
    type: video.type ?? EContentType.VOD,
    title: video.title?.toUpperCase() ?? '',
    titleInfo: { ...getTitleInfo(video), external: showExternalSideBar },
    partialVideoInformation: { imageUri: video.thumbnailUrl, title: video.title },
    progressUpdateInterval: VIDEO_PROGRESS_INTERVAL_SEC,
    config: getAnalyticsConfig(video),
  };
}

function getTitleInfo(video: Partial<Video>) {
  if (!isContentLive(video)) {
    return { title: video.title ?? '', description: video.description ?? '' };
  }
  const { programme, episode, description } = video.programmingInfo?.currentProgramme ?? {};
  return { title: programme || episode || '', description: description ?? '' };
}

function getAnalyticsConfig(video: Partial<Video>): PlayerAnalyticsConfig {
  const { ENVIRONMENT } = environmentConfig;
  return {
    muxData: {
      envKey: getRealmSettings().videoAnalyticsKey || (isDev() ? MuxKeys.DEV : MuxKeys.PROD),
      subPropertyId: buildConfig.VELK_REALM,
      playerName: isAndroid() ? 'Android Mobile App' : 'iOS Mobile App',
      videoDuration: video.duration,
      videoId: String(video.id),
      videoStreamType: video.type === EContentType.VOD ? 'on-demand' : 'live',
      videoTitle: video.title,
      videoIsLive: isOnAir(video),
      // Only the legacy sign-in identifies the viewer; with the flow-based one the id is empty.
      viewerUserId: SessionSelectors.getDecodedToken()?.sub ?? '',
    },
    beacon: {
      url: getBeaconEndpoint(),
      authUrl: apiConfig.url[isApiEnvironment(ENVIRONMENT) ? ENVIRONMENT : 'production'],
    },
  };
}

/** Limits a live channel to the programme that it was opened on, or else to the current one. */
function getSeekableRange(
  video: Partial<Video>,
  { channel, programmeId }: SourceOptions,
): LimitedSeekableRange | undefined {
  const status = getRealmSettings().currentProgramPlaybackStatus;
  if (status === 'DISABLED' || !isOnAir(video) || !video.programmingInfo) return undefined;
  const programme = programmeId
    ? channel?.programmes.find(({ id }) => id === programmeId)
    : video.programmingInfo.currentProgramme;
  const start = new Date(programme?.startDate ?? Number.NaN).getTime();
  const end = new Date(programme?.endDate ?? Number.NaN).getTime();
  if (Number.isNaN(start) || Number.isNaN(end)) return undefined;
  return { start, end, seekToStart: status === 'RESTART' };
}
