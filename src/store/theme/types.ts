export interface ThemeState {
  /** The theme's files are being fetched. */
  setupInProgress: boolean;
}
