/*
 * Sets one option through a test store and expects the other to keep its initial value.
 */
import { createTestStore } from '@/testing/createTestStore';
import { MiscActions } from './slice';

test('setting an option keeps the others', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(MiscActions.update({ key: 'selectedCountry', value: 'NZ' }));
  expect(getState().misc).toEqual({ isAndroidPipActive: false, selectedCountry: 'NZ' });
});
