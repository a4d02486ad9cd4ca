/*
 * Connects the first-page and next-page requests of the upcoming events to their API call.
 */
import { getUpcoming } from '@/api/upcoming';
import { onPageRequests } from '@/store/effects';
import { UpcomingActions, UpcomingActionTypes } from './slice';

export function* upcomingSagas() {
  yield onPageRequests(UpcomingActionTypes, UpcomingActions, getUpcoming);
}
