import type { LabelMap } from './types';

/** English labels that only this app has, so that a backend need not supply them. */
export const ownLabels = {
  ad: 'Ad',
  adPosition: 'Ad {{position}} of {{count}}',
  cancelDownload: 'Cancel Download',
  clearSearch: 'Clear search',
  expandPlayer: 'Expand player',
  footballCameOn: 'Came on',
  footballCloseStats: 'Close stats',
  footballGoal: 'Goal',
  footballMissedPenalty: 'Missed penalty',
  footballOwnGoal: 'Own goal',
  footballRedCard: 'Red card',
  footballWentOff: 'Went off',
  footballYellowCard: 'Yellow card',
  lastChoiceNotSaved: 'Your last choice was not saved',
  menu: 'Menu',
  options: 'Options',
  playbackPosition: 'Playback position',
  playerControls: 'Player controls',
  skipAd: 'Skip ad',
  skipAdIn: 'Skip in {{seconds}}',
  skipBackSeconds: 'Back {{seconds}} seconds',
  skipForwardSeconds: 'Forward {{seconds}} seconds',
  zoomToFill: 'Zoom to fill',
  zoomToFit: 'Zoom to fit',
} satisfies LabelMap;
