import { getContentKey } from '@/api/contentModel';
import type { DownloadItem } from './types';

const normalizeData = (items: DownloadItem[]) => ({
  ids: items.map(getContentKey),
  entities: Object.fromEntries(items.map(item => [getContentKey(item), item])),
});

export const DownloadTransformers = { normalizeData };
