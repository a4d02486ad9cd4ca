import { VideoEvents } from '../events/video';

// Mixpanel's event names, some of which differ from the app's.

export const MediaEvents = {
  FULLSCREEN_ON: 'fullscreen.on',
  FULLSCREEN_OFF: 'fullscreen.off',
  VIDEO_PLAYBACK_ERROR: 'video.playback.error',
} as const;

export const SignUpEvents = {
  SIGNUP_DETAILS_ENTERED: 'signup.details.entered',
  SIGNUP_FUNNEL: 'signup.funnel',
  SIGNUP_COMPLETED: 'signup.completed',
  SIGNUP_STARTED: 'signup.started',
  TERMS_OF_USE: 'terms.of.use',
} as const;

export const NavigationEvents = {
  GENERAL: 'navigation',
} as const;

export const SearchEvents = {
  QUERY: 'search',
  RESULTS: 'search.results',
  CLICK: 'search.results.click',
} as const;

export const UserEvents = {
  LOGIN: 'user.login',
  LOGOUT: 'user.logout',
  GUEST: 'user.guest',
} as const;

export const ContentEvents = {
  PROMO_VIEW: 'promo.view',
} as const;

/** Events that are renamed for Mixpanel. */
export const MAPPED_EVENTS: Record<string, string | undefined> = {
  video_load: VideoEvents.LOAD,
  search_results: SearchEvents.RESULTS,
};
