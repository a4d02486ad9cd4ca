/*
 * Binds the fixture page requests to FootballFixtureApi.get through the shared onPageRequests.
 */
import { FootballFixtureApi } from '@/api/football';
import { onPageRequests } from '@/store/effects';
import { FootballFixtureActions, FootballFixtureActionTypes } from './slice';

export function* footballFixtureSagas() {
  yield onPageRequests(FootballFixtureActionTypes, FootballFixtureActions, FootballFixtureApi.get);
}
