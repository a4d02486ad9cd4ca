/** The events that a theme set-up emits on `eventManager`. */
export const ThemeSetupEvent = {
  BEGIN: 'begin',
  PROGRESS: 'progress',
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;
