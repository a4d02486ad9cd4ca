/*
 * Answers with isAvailable as it stands at the time of the call.
 */
import type { StoreReviewPort } from './types';

export const storeReview: StoreReviewPort & { isAvailable: boolean } = {
  isAvailable: true,
  requestReview: async () => storeReview.isAvailable,
};
