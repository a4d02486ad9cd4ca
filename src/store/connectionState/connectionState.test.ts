/*
 * Checks that both forms of a reported network end up as the same kind of object in the store.
 */
import { createTestStore } from '@/testing/createTestStore';
import { connectionType, update } from './slice';

test.each([
  ['the name of its type', 'wifi', { type: 'wifi' }],
  ['an object', { type: 'cellular', isExpensive: true }, { type: 'cellular', isExpensive: true }],
])('a connection can be reported as %s', (_, reported, network) => {
  const { dispatch, getState } = createTestStore();
  dispatch(connectionType(reported));
  // Sent second, so the expectation also proves that going offline keeps the network.
  dispatch(update(true));
  expect(getState().data.connectionState).toEqual({ isOffline: true, network });
});
