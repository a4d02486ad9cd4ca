/** What the set-up of a realm's pictures and fonts tells of itself, through the app's events. */
export const ThemeSetupEvent = {
  BEGIN: 'begin',
  PROGRESS: 'progress',
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;
