/*
 * Holds the lab options and replaces one of them per update.
 */
import { type LabAction, LabActionTypes } from './actions';
import type { LabState } from './types';

export const labInitialState: LabState = {
  D2G: false,
  enableLabs: false,
  enableMiniPlayer: false,
  enableShareplay: false,
  qiroMatchDay: '27',
  qiroStaging: false,
};

/**
 * Other actions get the same object back, so nothing that reads it changes.
 */
export const labReducer = (state = labInitialState, action: LabAction): LabState =>
  action.type === LabActionTypes.UPDATE
    ? { ...state, [action.payload.key]: action.payload.value }
    : state;
