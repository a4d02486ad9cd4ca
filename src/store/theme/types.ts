export interface ThemeState {
  /** The theme's files are being downloaded. */
  setupInProgress: boolean;
}
