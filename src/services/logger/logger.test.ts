/*
 * Sends entries through the logging service to the test backend and compares the payloads that
 * arrive. A separate Logger with an address that does not answer covers the failure path, and a
 * table covers query strings. The backend and the secure storage outlive a single test, so both
 * are emptied before each one.
 */
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { StorageKeys } from '@/services/dependencyManager';
import { backend } from '@/testing/backend';
import { LoggerService } from '.';
import { getParams, Logger } from './Logger';

beforeEach(async () => {
  await backend.reset();
  secureStorage.entries.clear();
});

const metadata = {
  env: 'production',
  rl: 'vlk.ostrel',
  v: '4.2.1',
  ak: 'a000****',
  serviceType: 'MOBILE',
  project: 'VLK',
};

test('an entry has the message, the app and the user, with secrets masked', async () => {
  await LoggerService.logError({ message: 'No signed-in user' });
  // The middle part carries the claims: ip, loc and sub come back below as rh, loc and usr.
  const token = `${btoa('{}')}.${btoa('{"ip":"10.0.0.1","loc":"ES","sub":"7"}')}.signature`;
  // Stored only after the first entry is logged, which is why that entry is expected without rh,
  // loc and usr.
  secureStorage.entries.set(StorageKeys.AUTH_TOKEN, token);
  await LoggerService.logError({
    message: 'Refused https://velk.example/a?token=abc',
    level: 'WARN',
    requestId: 'r1',
    stackTrace: JSON.stringify({ headers: { Authorization: `Bearer ${token}` } }),
  });
  // An entry without a level never reaches the backend, so two logs are expected and not three.
  await LoggerService.logMessage({ message: 'Without a level' });

  const stack_trace = '{"headers":{"Authorization":"Bearer [hidden]"}}';
  expect(await backend.logs()).toEqual([
    { message: 'No signed-in user', level: 'ERROR', ...metadata },
    {
      message: 'Refused https://velk.example/a?token=[hidden]',
      level: 'WARN',
      rh: '10.0.0.1',
      loc: 'ES',
      usr: '7',
      rid: 'r1',
      stack_trace,
      ...metadata,
    },
  ]);
});

test('failures go to onError instead of rejecting', async () => {
  const onError = jest.fn();
  const config = { environment: '', realm: '', version: '', apiKey: '', appName: '', onError };
  const logger = new Logger({ ...config, api: 'http://localhost:1', useGET: true });
  await logger.log({ message: 'No level' });
  await logger.log({ message: 'No server', level: 'INFO' });
  // The missing level gives the first text. The second entry is complete, so it gets as far as the
  // request.
  expect(onError.mock.calls.map(([text]) => text)).toEqual(['Invalid message', 'fetch failed']);
});

test.each([
  [{ a: 1, b: undefined }, '?a=1'],
  [{ 'a b': 'c&d', e: 0 }, '?a%20b=c%26d&e=0'],
  [{ a: null, b: () => 1 }, ''],
])('%p as a query string is %p', (params, query) => expect(getParams(params)).toBe(query));
