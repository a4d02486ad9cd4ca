/*
 * Keeps the developer options in the store: the option names, their start values and one action
 * that sets a single option.
 */
import { type ActionOf, createAction } from '@/store/createAction';

/** The hidden developer options. The last four are not stored in this slice. */
export const LabOptionKey = {
  D2G: 'D2G',
  ENABLE_LABS: 'enableLabs',
  ENABLE_MINI_PLAYER: 'enableMiniPlayer',
  ENABLE_SHAREPLAY: 'enableShareplay',
  QIRO_MATCH_DAY: 'qiroMatchDay',
  QIRO_STAGING: 'qiroStaging',

  ENABLE_NEW_AUTHFLOW: 'enableNewAuthflow',
  ENV: 'env',
  PUSH_TOKEN: 'pushToken',
  RESET_CONSENT_ASKING_VALUE: 'resetConsentAskingValue',
} as const;

export interface LabState {
  D2G: boolean;
  enableLabs: boolean;
  enableMiniPlayer: boolean;
  enableShareplay: boolean;
  /** One of "27", "33" and "34". */
  qiroMatchDay: string;
  qiroStaging: boolean;
}

export const LabActionTypes = {
  UPDATE: '[Lab] UPDATE',
} as const;

export const LabActions = {
  // The type of value follows from key: "qiroMatchDay" takes a string and "enableLabs" a boolean.
  update: <Key extends keyof LabState>(option: { key: Key; value: LabState[Key] }) =>
    createAction(LabActionTypes.UPDATE, option),
};
export type LabAction = ActionOf<typeof LabActions>;

/**
 * The overrides from the URL are read with this object as their base, so it matters beyond the
 * reducer's first state.
 */
export const labInitialState: LabState = {
  D2G: false,
  enableLabs: false,
  enableMiniPlayer: false,
  enableShareplay: false,
  qiroMatchDay: '27',
  qiroStaging: false,
};

/**
 * The computed key replaces one option and copies the others.
 */
export const labReducer = (state = labInitialState, action: LabAction): LabState =>
  action.type === LabActionTypes.UPDATE
    ? { ...state, [action.payload.key]: action.payload.value }
    : state;
