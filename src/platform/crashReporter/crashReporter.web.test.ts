import * as client from '@sentry/browser';
import { crashReporter } from '.';

jest.mock('@sentry/browser', () => ({
  init: jest.fn(),
  setTag: jest.fn(),
  captureException: jest.fn(),
}));

test('the first error loads the client, which then receives the queued calls', async () => {
  jest.useFakeTimers();
  crashReporter.init({ dsn: '', enableAutoSessionTracking: false, maxValueLength: 100 });
  crashReporter.setTag('realm', 'vlk.tarn');
  await jest.advanceTimersByTimeAsync(1000);
  expect(client.init).not.toHaveBeenCalled();

  const error = new Error('Launch failed');
  dispatchEvent(new ErrorEvent('error', { error }));
  await jest.advanceTimersByTimeAsync(1);
  expect(client.setTag).toHaveBeenCalledWith('realm', 'vlk.tarn');
  expect(client.captureException).toHaveBeenCalledWith(error, undefined);
});
