// The load request. The receiver application relies on these names and on their order.
import { isContentTypeLive } from '@/api/contentModel';
import type { StreamSource, StreamSubtitle } from '@/api/video';
import { settings } from '@/config/settings';
import type { CastMediaInfo } from '@/platform/cast/types';
import type { WatchProgress } from '@/services/cast/GoogleCastManager';
import { isWatched } from '@/services/player';
import { generateId } from '@/services/utilities';
import { pubnubChannels } from '@/store/realtime';
import type { RootState } from '@/store/slices';
import { getBeaconEndpoint } from '@/store/video/beaconUrl';
import { getAudioTrackLanguage } from '@/store/video/selectors';
import type { AdConfig, Video } from '@/store/video/types';
import { streamTypeFromString, TrackType } from './device';
import { getChromecastSession } from './selectors';

const BeaconActions = { VOD: 2, LIVE: 3 };

interface Load {
  video: Video;
  stream: StreamSource;
  adConfig?: AdConfig;
  progress: WatchProgress;
  restart?: boolean;
}

/**
 * The session fields are spread first, so the keys below win over fields of the same name. The
 * beacon takes a new id and the current time on each call, so two calls for the same video give
 * different records; build one per load.
 */
const getSessionRecord = (state: RootState, { id, type }: Video) => ({
  ...getChromecastSession(state),
  beacon: {
    endpoint: getBeaconEndpoint(),
    cid: String(generateId(16)),
    startedAt: Date.now(),
    video: id,
    action: isContentTypeLive(type) ? BeaconActions.LIVE : BeaconActions.VOD,
  },
  id,
  type: streamTypeFromString(type),
});

/**
 * The session record and the video travel as JSON strings inside this object, so their undefined
 * fields disappear from the text instead of arriving as null.
 */
function getCustomData(state: RootState, { video, adConfig }: Load) {
  const channelId = video.programmingInfo?.channelId;
  // Without an ad config the three names are undefined, and the metadata spread below then adds
  // nothing. The `epg` block is left out in the same way when the video has no channel id.
  const { iuLevelFour, neighbourhood, row } = adConfig ?? {};
  return {
    activeAudioTrackLang: getAudioTrackLanguage(state),
    chromecastSessionSerialized: JSON.stringify(getSessionRecord(state, video)),
    ...(channelId && {
      epg: {
        apiUrl: `${settings.castEpgUrl}/v4/epg`,
        channelId,
        pubNubChannel: pubnubChannels.epg(),
      },
    }),
    eventInfoSerialized: JSON.stringify(video),
    ...((iuLevelFour || neighbourhood || row) && {
      imaAdMetadata: { adUnit: iuLevelFour, neighborhood: neighbourhood, row },
    }),
    resolutionCustomData: { isLive: isContentTypeLive(video.type), ima: { withSnapback: true } },
    resolutionType: 'velk',
    sourceType: 'resolvable',
  };
}

/**
 * A video that counts as watched starts over at 0. A missing progress is returned as it is, so the
 * result can be undefined.
 */
const getResumePosition = ({ watchProgress, duration }: Video) =>
  watchProgress && isWatched(watchProgress, duration) ? 0 : watchProgress;

/** The subtitle tracks for a media load; a receiver reads WebVTT only. */
export const formatSubtitle = (subtitles: StreamSubtitle[] = []) =>
  subtitles
    .filter(({ url }) => url.endsWith('.vtt'))
    .map(({ lang, language, url }, id) => ({
      id,
      language: lang || language,
      name: lang || language,
      url,
      type: TrackType.SUBTITLES,
    }));

export function getMediaInfo(state: RootState, load: Load): CastMediaInfo {
  const { video, stream, progress, restart } = load;
  // The start of the seekable range stands in when there is no live position yet.
  const currentDate = progress.liveWatchProgress ?? progress.liveSeekableStart;
  // A strict comparison with null, so that a live position of 0 still counts as known.
  const hasLivePosition = isContentTypeLive(video.type) && currentDate !== null;
  // A restart overrides the saved positions. Otherwise the player's own position wins, even when
  // it is 0: with 0 in the player and 300 stored on the video, the load starts at 0, because `??`
  // passes over null and undefined alone.
  return {
    customData: getCustomData(state, load),
    duration: video.duration,
    title: video.title,
    contentId: video.id,
    imageUrl: video.thumbnailUrl,
    startPosition: restart ? 0 : (progress.vodWatchProgress ?? getResumePosition(video)),
    tracks: stream.subtitles && formatSubtitle(stream.subtitles),
    loadOptionsCustomData: hasLivePosition ? { currentDate } : undefined,
  };
}
