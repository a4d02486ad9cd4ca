/*
 * Connects football result page requests to the API through the shared page-request watcher.
 */
import { FootballResultApi } from '@/api/football';
import { onPageRequests } from '@/store/effects';
import { FootballResultActions, FootballResultActionTypes } from './slice';

export function* footballResultSagas() {
  yield onPageRequests(FootballResultActionTypes, FootballResultActions, FootballResultApi.get);
}
