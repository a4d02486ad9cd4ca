import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { createTestStore } from '@/testing/createTestStore';
import { envUpdate, envUpdated, envUpdating } from './slice';

test('a change of environment lasts until it has settled, and crash reports name the new one', () => {
  const { dispatch, getState } = createTestStore();
  const steps = [envUpdating('staging'), envUpdate('staging'), envUpdated('staging')].map(step => {
    dispatch(step);
    return getState().data.environment;
  });
  expect(steps).toEqual([
    { env: 'staging', isUpdating: true },
    { env: 'staging', isUpdating: true },
    { env: 'staging', isUpdating: false },
  ]);
  expect(crashReporter.tags.environment).toBe('staging');
});
