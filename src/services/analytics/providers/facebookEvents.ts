// The tag manager names that all apps of the platform share.

export const MediaEvents = {
  FULLSCREEN_ON: 'full_screen_click_on',
  FULLSCREEN_OFF: 'full_screen_click_off',
  VIDEO_PLAYBACK_ERROR: 'video_playback_error',
} as const;

export const EventActionName = {
  MEDIA_EVENTDS: 'media_events',
  NAVIGATE_GENERAL: 'navigate_general',
  NAVIGATE_SIGNUP: 'navigate_signup',
  NAVIGATE_LOGIN: 'navigate_login',
  NAVIGATE_PASSWORD_RESET: 'navigate_password_reset',
  NAVIGATE_CONTENT: 'navigate_content',
  SEARCH: 'search',
  SEARCH_RESULT_CLICK: 'search_results_click',
  ERROR: 'error',
  FAVORITE_ADD: 'favorite_item',
  FAVORITE_REMOVE: 'unfavorite_item',
} as const;

export const EventParameterCategory = {
  SIGNUP: 'signup_funnel',
  LOGIN: 'login_funnel',
  PASSWORD_RESET: 'password_reset_funnel',
  CONTENT: 'content_funnel',
} as const;

export const EventParameterPageIdSignup = {
  COMPLETED: 'sign_up_completed',
  STARTED: 'sign_up_started',
  TERMS_OF_USE: 'terms_of_use',
  DETAILS_ENTERED: 'sign_up_details_entered',
} as const;

export const EventParameterPageIdLogin = {
  STARTED: 'login_started',
  COMPLETED: 'login_completed',
} as const;

export const EventParameterPageIdPasswordReset = {
  STARTED: 'password_reset_started',
  COMPLETED: 'password_reset_completed',
} as const;

export const EventParaMeterPageIdContent = {
  VIEW: 'content_view',
} as const;

export const FacebookAppEvents = {
  EVENT_NAME_COMPLETED_REGISTRATION: 'EVENT_NAME_COMPLETED_REGISTRATION',
  EVENT_PARAM_REGISTRATION_METHOD: 'EVENT_PARAM_REGISTRATION_METHOD',
} as const;

export const ANALYTICS_USER_TYPES = { Anonymous: 'anonymous', Registered: 'registered' } as const;

export const ANALYTICS_ENVIRONEMNTS = {
  Development: 'dev',
  Staging: 'stg',
  Production: 'prod',
} as const;
