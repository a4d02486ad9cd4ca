import { isOnAir, WatermarkDimension, WatermarkPosition } from '@/api/contentModel';
import { DependencyManager } from '@/services/dependencyManager';
import type { PlayerSource } from '@/services/player';
import * as s from '@/utils/schema';
import type { Video } from './types';

/** The share of the player's width that the realm's logo has on a live stream. */
const LIVE_WATERMARK_RATIO = 0.1;

/** The logo over a video: the realm's on a live stream, otherwise the video's own. */
export function getWatermark(video: Partial<Video>): PlayerSource['metadata'] {
  if (isOnAir(video)) {
    const { watermarkUrl: logoUrl, watermarkPosition } =
      DependencyManager.getRealmData()?.settings ?? {};
    const logoPosition = s.tryParse(s.oneOf(WatermarkPosition), watermarkPosition);
    if (!logoUrl || !logoPosition) return {};
    return {
      logoUrl,
      logoPosition,
      logoStaticDimension: 'width',
      logoPlayerSizeRatio: LIVE_WATERMARK_RATIO,
    };
  }
  if (!video.watermark) return {};
  const { imageUrl, position, display } = video.watermark;
  return {
    logoUrl: imageUrl,
    logoPosition: position,
    logoStaticDimension: display.dimension === WatermarkDimension.HEIGHT ? 'height' : 'width',
    logoPlayerSizeRatio: display.percentage / 100,
  };
}
