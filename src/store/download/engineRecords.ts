import { EContentType } from '@/api/contentModel';
import type { DownloadEngineRecord, SubtitleFormat } from '@/platform/downloadEngine/types';
import { isAndroid } from '@/services/utilities';
import * as s from '@/utils/schema';
import type { DownloadItem } from './types';

export const subtitleFormat: SubtitleFormat = isAndroid() ? 'srt' : 'vtt';

export function normalizeDownloadItem(record: DownloadEngineRecord): DownloadItem {
  const { extraData, downloadState, id, progress, title, images, subtitles, url = '' } = record;
  return {
    extraData,
    description: s.tryParse(s.string, extraData.description) ?? '',
    downloadState,
    duration: s.tryParse(s.number, extraData.duration) ?? 0,
    favourite: false,
    id,
    isDownloadable: true,
    progress,
    subtitles: Object.entries(subtitles).map(([language, uri]) => ({
      language,
      uri,
      format: subtitleFormat,
    })),
    thumbnailUrl: images.thumbnail ?? '',
    title,
    type: EContentType.VOD,
    url,
  };
}
