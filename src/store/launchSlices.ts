/*
 * Combines the reducers that the store needs at launch into one root reducer, until
 * `lateSlices.ts` swaps in the full set. The keys are the paths that selectors read, such as
 * `services.language`, so renaming one breaks its readers.
 */
import { combineReducers } from 'redux';
import { accountReducer } from './account/reducer';
import { authenticationReducer } from './authentication/reducer';
import { connectionStateReducer } from './connectionState/slice';
import { environmentReducer } from './environment/slice';
import { labReducer } from './lab/slice';
import { languageReducer } from './language/reducer';
import { partitionsReducer } from './partitions/reducer';
import { persistStatusReducer } from './persist/slice';
import { profileReducer } from './profile/slice';
import { sessionReducer } from './session/slice';
import { themeReducer } from './theme/slice';
import { xeoReducer } from './xeo/slice';

/**
 * A plain map can be spread into a larger `combineReducers` call; a reducer that is already
 * combined cannot.
 */
export const launchDataReducers = {
  connectionState: connectionStateReducer,
  environment: environmentReducer,
  profile: profileReducer,
};

const servicesReducer = combineReducers({
  language: languageReducer,
  persist: persistStatusReducer,
  session: sessionReducer,
  xeo: xeoReducer,
});

/** The slices that the launch and the splash use. All others load with `lateSlices.ts`. */
export const launchReducers = {
  account: accountReducer,
  authentication: authenticationReducer,
  data: combineReducers(launchDataReducers),
  lab: labReducer,
  partitions: partitionsReducer,
  services: servicesReducer,
  theme: themeReducer,
};

/**
 * `combineReducers` drops state under keys that have no reducer here.
 */
export const launchReducer = combineReducers(launchReducers);
