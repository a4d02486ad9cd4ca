export interface StoreReviewPort {
  /** Requests the store's in-app rating dialog. Resolves to false when it is unavailable or fails. */
  requestReview(): Promise<boolean>;
}
