/** The hidden options that live in the store. */
export const LabOptionKey = {
  D2G: 'D2G',
  ENABLE_LABS: 'enableLabs',
  ENABLE_MINI_PLAYER: 'enableMiniPlayer',
  ENABLE_SHAREPLAY: 'enableShareplay',
  QIRO_MATCH_DAY: 'qiroMatchDay',
  QIRO_STAGING: 'qiroStaging',
} as const;

/**
 * Has one field for each value of LabOptionKey. All are switches except qiroMatchDay, which is
 * text.
 */
export interface LabState {
  D2G: boolean;
  enableLabs: boolean;
  enableMiniPlayer: boolean;
  enableShareplay: boolean;
  qiroMatchDay: string;
  qiroStaging: boolean;
}
