import type { StoreReviewPort } from './types';

/** A browser has no in-app rating dialog. */
export const storeReview: StoreReviewPort = { requestReview: async () => false };
