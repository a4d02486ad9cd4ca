/** The events that a theme set-up emits on `EventManager`. */
export const ThemeSetupEvent = {
  BEGIN: 'begin',
  PROGRESS: 'progress',
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;
