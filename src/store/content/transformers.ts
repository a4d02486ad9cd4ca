/*
 * Collects the functions that convert content between its received, stored and displayed forms
 * into one object, so that callers need a single import.
 */
import { isPlaylist } from '@/api/contentModel';
import { normalizeEPGProgrammeResponse, transformEPGContentToVods } from './channels';
import {
  transformFavouritesToBuckets,
  transformHistoryToBuckets,
  transformPlaylistInfoToBuckets,
} from './listBuckets';
import {
  normalizeContent,
  normalizeContentList,
  normalizeData,
  normalizeEPGProgrammes,
  transformBucketType,
} from './normalize';
import {
  calculateTranslateYDistance,
  getScheduleBucketTitle,
  getScheduleSubSections,
  transformBucketToPlaylistInfo,
  transformBucketToVideoInfo,
} from './unused';

/**
 * The entries are plain references that callers may destructure, as the tests do, so none of them
 * may depend on `this`.
 */
export const ContentTransformers = {
  calculateTranslateYDistance,
  getScheduleBucketTitle,
  getScheduleSubSections,
  isPlaylist,
  normalizeContent,
  normalizeContentList,
  normalizeData,
  normalizeEPGProgrammeResponse,
  normalizeEPGProgrammes,
  transformBucketToPlaylistInfo,
  transformBucketToVideoInfo,
  transformBucketType,
  transformEPGContentToVods,
  transformFavouritesToBuckets,
  transformHistoryToBuckets,
  transformPlaylistInfoToBuckets,
};
