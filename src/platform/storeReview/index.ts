/*
 * Asks for the rating dialog if there is one. True means that the request went through, not that
 * the user left a rating.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReviewPort } from './types';

export const storeReview: StoreReviewPort = {
  async requestReview() {
    try {
      if (!(await isAvailableAsync())) return false;
      await requestReview();
      return true;
    } catch {
      return false;
    }
  },
};
