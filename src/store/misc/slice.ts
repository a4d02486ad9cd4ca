import { type ActionOf, createAction } from '@/store/createAction';

export const MiscOptionKey = {
  IS_ANDROID_PIP_ACTIVE: 'isAndroidPipActive',
  SELECTED_COUNTRY: 'selectedCountry',
} as const;

/** Options that one screen sets and another reads. */
export interface MiscState {
  isAndroidPipActive: boolean;
  /** The two-letter country code last chosen in a phone number field. */
  selectedCountry?: string;
}

export const MiscActionTypes = {
  UPDATE: '[Misc] UPDATE',
} as const;

export const MiscActions = {
  update: <Key extends keyof MiscState>(option: { key: Key; value: MiscState[Key] }) =>
    createAction(MiscActionTypes.UPDATE, option),
};
export type MiscAction = ActionOf<typeof MiscActions>;

const miscInitialState: MiscState = { isAndroidPipActive: false };

export const miscReducer = (state = miscInitialState, action: MiscAction): MiscState =>
  action.type === MiscActionTypes.UPDATE
    ? { ...state, [action.payload.key]: action.payload.value }
    : state;
