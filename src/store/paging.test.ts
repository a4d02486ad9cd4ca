/*
 * Applies sequences of status updates to an idle list and checks the complete status at the end,
 * so flags that a row does not name must be false.
 */
import { failPage, idleList, requestFirstPage, requestNextPage } from './paging';

const pending = { isFetching: true };
const failed = { error: true };

test.each<[string, (typeof failPage)[], object]>([
  ['a failed next page', [requestNextPage, failPage], { ...failed, hasNextPageFailed: true }],
  ['a failed refresh', [requestFirstPage, failPage], failed],
  ['a refresh during a next page', [requestNextPage, requestFirstPage], pending],
  [
    'a refresh that replaced a next page and failed',
    [requestNextPage, requestFirstPage, failPage],
    failed,
  ],
  ['a next page during a refresh', [requestFirstPage, requestNextPage], pending],
  ['a retry', [requestNextPage, failPage, requestNextPage], { isFetchingNext: true }],
])('the status after %s', (_, steps, status) => {
  // In the fourth row the refresh lowers isFetchingNext, so the failure after it does not count as
  // one of a next page.
  const list = steps.reduce((state, step) => step(state), idleList);
  expect(list).toEqual({ ...idleList, ...status });
});
