import { Platform } from 'react-native';
import type { AdConfig, ISO639_1, ReactVideoSource } from 'react-native-video';
import type { LoadRequest } from '../driver';
import { toStringParameters, withAdTagParameters } from '../serverSideAds';
import type { EngineSource } from '../types';

/** Side-loaded subtitles are left out: iOS ignores them on HLS, so the session reads them. */
export function toVideoSource(
  source: EngineSource,
  request: LoadRequest,
  hasServerSideAds: boolean,
): ReactVideoSource {
  const uri = withAdTagParameters(source.uri, request.adTagParameters);
  return {
    uri,
    startPosition: request.startPosition ? Math.round(request.startPosition * 1000) : undefined,
    metadata: { title: source.title, imageUri: source.imageUri },
    ad: toAdConfig(hasServerSideAds ? source.ima : undefined, request, uri),
  };
}

function toAdConfig(
  ima: EngineSource['ima'] = {},
  { adTagUrl, adTagParameters }: LoadRequest,
  fallbackUri: string,
): AdConfig | undefined {
  const { assetKey, contentSourceId, videoId, authToken, language } = ima;
  const serverSide = {
    type: 'ssai',
    format: 'hls',
    adLanguage: language?.split('_')[0] as ISO639_1 | undefined,
    // Android's library adds them to the ad SDK's URI, which reads them from this one parameter.
    adTagParameters:
      Platform.OS === 'android'
        ? { adTagParameters: withAdTagParameters('', adTagParameters) }
        : toStringParameters(adTagParameters),
    fallbackUri,
  } as const;

  if (assetKey) return { ...serverSide, streamType: 'live', assetKey };
  // The library cannot pass a token to the ad SDK, so such a stream plays from its own URL.
  if (contentSourceId && videoId && !authToken) {
    return { ...serverSide, streamType: 'vod', contentSourceId, videoId };
  }
  return adTagUrl ? { type: 'csai', adTagUrl } : undefined;
}
