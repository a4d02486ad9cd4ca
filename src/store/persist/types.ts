export interface PersistState {
  /** The slices kept on the device have been restored. */
  isHydrated: boolean;
}
