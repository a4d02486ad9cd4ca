/*
 * Replaces the one option that an update names and keeps the rest.
 */
import { type MiscAction, MiscActionTypes } from './actions';
import type { MiscState } from './types';

/**
 * selectedCountry is absent until an update sets it.
 */
const miscInitialState: MiscState = { isAndroidPipActive: false };

export const miscReducer = (state = miscInitialState, action: MiscAction): MiscState =>
  action.type === MiscActionTypes.UPDATE
    ? { ...state, [action.payload.key]: action.payload.value }
    : state;
