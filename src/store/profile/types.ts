/** The splash screen stays up while any of these flags is set. */
export interface ProfileState {
  /** The composition root is building its services. */
  dependencyManagerIsLoading: boolean;
  /** The text direction of a newly chosen language is being applied. */
  languageAlignmentIsLoading?: boolean;
  /** The first splash screen is still up; it does not come back after a log-out. */
  showInitialSplashscreen?: boolean;
}
